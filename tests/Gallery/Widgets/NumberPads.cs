/*
 * Opens the number pad after Client.Start and hands it the question with its numbers.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("number-pad", "Typing a number")]
internal static class NumberPads
{
    public static void Build(Stage stage)
    {
        Client.Start(stage).OpenUI<UINumberPadPopup>(false)?.SetValueInfo("How many?", 1250, 1, 99999, true, true, null);
    }
}
