/*
 * Shows ranking lists in tabs and repeats the player's own row below them. A derived popup passes
 * his id and the lists to Show, which wires the toggles and selects the first tab. SelectTab
 * checks the list, fills the rows and looks for the player in it.
 */
using Engine.UI;
using TBL.PlayerLevelTable;
using UIExtension;

namespace Game;

/// <summary>The best of a mode, now and in past seasons, and below them the player himself.</summary>
public abstract partial class UIPvpTopRank : UIPopup
{
    private const int Unreadable = 81000071, Nobody = 81000035, Most = 100;

    [Authored] private Toggle[] linkTabs = null!;
    [Authored] private ListView mLoopListView = null!;
    [Authored] private UIPVPTopRankSlot linkMyRank = null!;
    [Authored] private SceneObject linkNoRank = null!;
    [Authored] private TextGraphic linkNoRankText = null!;

    private PvpRanked[][] _tabs = [];
    private PvpRanked[] _shown = [];
    private CharacterUid _own;

    public void SelectTab(int index)
    {
        var ranking = _tabs[index];
        // One bad row empties the whole tab and brings the Unreadable message. An empty list
        // passes the check and gets Nobody.
        var isReadable = Array.TrueForAll(ranking, IsReadable);
        _shown = isReadable ? ranking : [];
        linkNoRank.SetActive(_shown.Length == 0);
        linkNoRankText.Text = TextExtension.GetMessageText(isReadable ? Nobody : Unreadable);
        mLoopListView.Show<UIPVPTopRankSlot>(Math.Min(_shown.Length, Most), (row, i) => row.Init(_shown[i]), fromTop: true);
        // Searches the whole list and not just the first 100 rows, so a player at place 250 still
        // finds himself below.
        var place = Array.FindIndex(_shown, row => row.Player.Uid == _own);
        linkMyRank.Owner.SetActive(place >= 0);
        if (place >= 0) linkMyRank.Init(_shown[place]);
    }

    /// <param name="tabs">Each from the best on. Who is not among the first of them finds himself only below.</param>
    protected void Show(CharacterUid own, params PvpRanked[][] tabs)
    {
        (_own, _tabs) = (own, tabs);
        foreach (var (i, tab) in linkTabs.Index())
        {
            tab.OnValueChanged.Set(isOn =>
            {
                if (isOn) SelectTab(i);
            });
        }
        linkTabs[0].SetSilently(true);
        SelectTab(0);
    }

    /// <summary>
    /// A row counts as readable with a class, a name that is not empty, and a level from 1 to the
    /// limit.
    /// </summary>
    private static bool IsReadable(PvpRanked row) =>
        row.Player is { Class: not eCharacterClassType.None, Name.Length: > 0, Level: > 0 } && row.Player.Level <= Character.PlayerLevelLimit;
}
