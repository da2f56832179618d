/*
 * Opens the mini chat widget straight after Client.Start, without opening a world page first.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("mini-chat", "The place of the chat's newest line where there is no world")]
internal static class MiniChat
{
    public static void Build(Stage stage) => Client.Start(stage).OpenUI<UIMiniChattingWidget>(false);
}
