using System.Numerics;
using Engine.UI;
using TBL.DungeonTable;
using UIExtension;

namespace Game;

// The elites that the guild has won, and those that it has not.
public sealed partial class UIGuildPage_Member
{
    private const int WonBy = 20020062, GreetedFor = 20020063;

    [Authored] private ScrollView _elitelist_scrollrect = null!;
    [Authored] private Rect _elitelist = null!;
    [Authored] private SceneObject _objEliteToolTip = null!;
    [Authored] private TextGraphic _eliteToolTipText = null!;

    private List<EliteInfo> _eliteInfos = [];

    /// <summary>Of whom was told last.</summary>
    private EliteInfo? _toldElite;

    public void OnEliteTab()
    {
        CreateEliteInfoList();
        RefreshGuildEliteList();
        _elitelist_scrollrect.OnMoved.Set(_ => _objEliteToolTip.SetActive(false));
    }

    public void CreateEliteInfoList()
    {
        _eliteInfos = EliteInfo.All();
        _eliteInfos.SortStably(SortElite);
    }

    public void RefreshGuildEliteList()
    {
        using (var rows = new PooledRows<UIGuildEliteListSlot>(_elitelist))
        {
            foreach (var elite in _eliteInfos)
            {
                var slot = rows.Next();
                slot.SetEliteInfo(elite._tblLevel.Index, elite._eliteGrade > 0, elite._agitEquippedPosition, elite._isMineAttackEquipped, elite._isMineDefenseEquipped, _ => OnElite(slot, elite));
                slot.ShowBuffInfo();
            }
        }
        _elitelist_scrollrect.VerticalPosition = 1;
    }

    /// <summary>Those of the guildhall, then those of the mine; among others the most grown. It contradicts itself where both kinds meet.</summary>
    public static int SortElite(EliteInfo a, EliteInfo b)
    {
        var (one, other) = (PlaceOf(a), PlaceOf(b));
        if (one != other && one < Nowhere && other < Nowhere) return one - other;
        if (a._tblLevel.EliteGrade != b._tblLevel.EliteGrade) return b._tblLevel.EliteGrade - a._tblLevel.EliteGrade;
        return a._eliteExp != b._eliteExp ? b._eliteExp - a._eliteExp : a._eliteId - b._eliteId;
    }

    private const int Nowhere = 3;

    private static int PlaceOf(EliteInfo elite) => elite._isAgitEquipped ? 0 : elite._isMineAttackEquipped ? 1 : elite._isMineDefenseEquipped ? 2 : Nowhere;

    /// <summary>A second press closes what the first has opened.</summary>
    private void OnElite(UIGuildEliteListSlot slot, EliteInfo elite)
    {
        Host.Current.Pointer.SettleClick();
        if (_objEliteToolTip.ActiveSelf && _toldElite == elite) _objEliteToolTip.SetActive(false);
        else ShowToolTip(slot, elite);
    }

    /// <summary>How an elite learns; beside its row, towards the middle of the screen.</summary>
    private void ShowToolTip(UIGuildEliteListSlot slot, EliteInfo elite)
    {
        _toldElite = elite;
        var name = TextExtension.GetText(elite._tblLevel.EliteName);
        var dungeon = DungeonInfo.Map_.TryGetValue(elite._tblInfo.DungeonID, out var row) ? TextExtension.GetText(row.Title) : "";
        var text = TextExtension.GetMessageText(WonBy, dungeon, name, elite._tblInfo.NormalDungeonClearGetExp, elite._tblInfo.HardDungeonClearGetExp);
        _eliteToolTipText.Text = elite._eliteId > 0 ? $"{text}\n{TextExtension.GetMessageText(GreetedFor, name, elite._tblInfo.AttendanceGetExp)}" : text;
        _objEliteToolTip.SetActive(true);
        var (place, box) = (slot.GetBtnPosition(), _objEliteToolTip.GetComponent<Rect>()!);
        box.Pivot = new Vector2(box.Pivot.X, place.Y > 0 ? 1 : 0);
        box.Position = new Vector3(box.Position.X, place.Y, box.Position.Z);
    }
}
