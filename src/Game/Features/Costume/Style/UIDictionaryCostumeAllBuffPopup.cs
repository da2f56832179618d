/*
 * Adds up the stats of the titles that belong to all steps up to the given style level and lists
 * one row for each kind of stat, or a notice when there are none. SetData shows the popup and
 * fills it anew at each call.
 */
using Engine.UI;
using TBL.Costume;

namespace Game;

/// <summary>What all titles of the ladder that the player has are worth together.</summary>
public sealed partial class UIDictionaryCostumeAllBuffPopup : UIComponent
{
    [Authored] private Transform _stats = null!;
    [Authored] private SceneObject _emptyObject = null!;
    [Authored] private Button popupBackGround = null!;
    [Authored] private Button _closeButton = null!;

    public void SetData(int styleLevel_)
    {
        this.Show(true);
        foreach (var button in (Button[])[popupBackGround, _closeButton]) button.OnClick.Set(OnClose);
        using var rows = new PooledRows<UICharacterStat>(_stats);
        // Steps without a title drop out at OfType. Titles with A 10, A 5 and B 3 become two rows,
        // A 15 and B 3.
        var sums = StyleLevelInfo.Array_.Where(step => step.StyleLevel <= styleLevel_).Select(StyleRules.TitleOf).OfType<TBL.Title.TitleTable>()
            .SelectMany(static title => title.StatType.Zip(title.StatValue)).GroupBy(static stat => stat.First, static stat => stat.Second);
        foreach (var sum in sums) rows.Next().SetStat(sum.Key, sum.Sum());
        _emptyObject.Show(rows.Count == 0);
    }

    public void OnClose() => this.Show(false);
}
