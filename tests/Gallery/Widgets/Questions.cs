using Game;

namespace Gallery.Widgets;

[Exhibit("question", "A question in a box, and the three lines of notices")]
internal static class Questions
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        manager.OpenUI<UIMsgPopupNotice>(false)?.SetContents("The ferry to Lanternreach leaves at dusk.");
        manager.OpenUI<UIMsgPopupGameNotice>(false)?.SetContents("Marel has found a <color=#F9C76A>Storm Compass</color>.");
        if (manager.OpenUI<UIMsgPopupSimple>(false) is not { } popup) return;
        popup.SetButtonGroup(EUIMsgPopupButtonGroup.NoOrYes);
        popup.SetContents("Leave the party? Its members go on without you.");
    }
}
