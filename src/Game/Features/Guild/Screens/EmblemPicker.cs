/*
 * Lets the player choose a mark and a colour from two strips and shows the emblem they make. Two
 * row indexes hold the choice; each change of them is followed by Refresh, which redraws both
 * strips and the preview.
 */
using Engine.UI;
using TBL.GuildTable;

namespace Game;

/// <summary>Puts an emblem together from a mark and a colour.</summary>
public sealed partial class EmblemPicker : UIComponent
{
    [Authored] private UI_DyeImage _makeElblem = null!;
    [Authored] private EmblemStrip _emblems = null!;
    [Authored] private EmblemStrip _colors = null!;

    /// <summary>
    /// Rows in EmblemPattern and PatternColor, not the ids that an emblem is made of.
    /// </summary>
    private int _emblemPatternIndex, _colorPatternIndex;

    /// <summary>
    /// A row outside its table gives 0 for that part.
    /// </summary>
    public int EmblemId => GuildManager.MakeGuildEmblemId(
        EmblemPattern.Array_.ElementAtOrDefault(_emblemPatternIndex)?.MarkID ?? 0, PatternColor.Array_.ElementAtOrDefault(_colorPatternIndex)?.ColorID ?? 0);

    public void SelectRandom() => Select(Random.Shared.Next(EmblemPattern.Array_.Length), Random.Shared.Next(PatternColor.Array_.Length));

    /// <summary>An emblem of which the tables no longer know a part keeps the rest.</summary>
    public void Select(int emblemId)
    {
        var (mark, color) = (GuildManager.GetEmblemPatternId(emblemId), GuildManager.GetEmblemColorPatternId(emblemId));
        // FindIndex gives -1 for an unknown part, and Max turns it into the first row. A mark in
        // row 3 with an unknown colour selects 3 and 0.
        Select(Math.Max(0, Array.FindIndex(EmblemPattern.Array_, row => row.MarkID == mark)), Math.Max(0, Array.FindIndex(PatternColor.Array_, row => row.ColorID == color)));
    }

    public void Refresh()
    {
        _emblems.Show(EmblemPattern.Array_.Length, _emblemPatternIndex, static (slot, index) => slot.ShowMark(EmblemPattern.Array_[index]), index =>
        {
            _emblemPatternIndex = index;
            Refresh();
        });
        _colors.Show(PatternColor.Array_.Length, _colorPatternIndex, static (slot, index) => slot.ShowColor(PatternColor.Array_[index]), index =>
        {
            _colorPatternIndex = index;
            Refresh();
        });
        GuildManager.SetGuildEmblem(_makeElblem, EmblemId);
    }

    private void Select(int mark, int color)
    {
        (_emblemPatternIndex, _colorPatternIndex) = (mark, color);
        // Has to come before Centre, which reckons with the count and the slots that Show sets up.
        Refresh();
        _emblems.Centre(mark);
        _colors.Centre(color);
    }
}
