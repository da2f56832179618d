using Engine.UI;
using Game.Tests.Frame;

namespace Game.Tests.Wandering;

/// <summary>Has everything room that the game itself writes?</summary>
internal static class Words
{
    /// <summary>What may end in dots, and why.</summary>
    private static readonly (string Part, string Why)[] s_exceptions =
    [
        ("Chat", "People write as much as they like."),
        ("/Talk/", "The same, in a party's room."),
        ("/QuestEntry/Task", "One line is enough for what is done; before, there were two."),
    ];

    public static IEnumerable<string> Ask() =>
        from cut in CutText.Among(Scenes.FindComponents<TextGraphic>())
        where !Array.Exists(s_exceptions, exception => cut.Place.Contains(exception.Part))
        select $"Ends in dots: {cut.Place}\n  {cut.Text}";
}
