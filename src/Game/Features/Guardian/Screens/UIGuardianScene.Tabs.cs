/*
 * Prepares the page's tabs and switches between them. PrepareTabs decides which ones show and
 * wires their toggles to SetTab. SetTab resets the shared widgets, disables the old tab, then
 * opens the new one and lets it hook up what it needs. SelectContentsIndex is what Contents and
 * the awakening mark go by.
 */
namespace Game;

public sealed partial class UIGuardianScene
{
    /// <summary>
    /// Positions in _tabs, so the authored order of the array must keep to them.
    /// </summary>
    private const int InfoTab = 0, AwakenTab = 5, ExplorationTab = 6;
    private const string Exploration = "UIGuardianExplorationWidget";

    [Authored] private GuardianTab[] _tabs = [];
    [Authored] private Transform _room = null!;

    /// <summary>-1 before the first one is open.</summary>
    public int SelectContentsIndex { get; private set; } = -1;

    /// <summary>The open tab.</summary>
    public UIGuardianContentsWidget? Contents => _tabs.ElementAtOrDefault(SelectContentsIndex)?.Contents;

    /// <param name="newIndex">A tab that cannot be opened here leaves the present one.</param>
    public override void SetTab(int newIndex)
    {
        // Refused for the tab already open, an index outside the array, a hidden tab or a closed
        // lock; nothing has been touched by then.
        if (newIndex == SelectContentsIndex || _tabs.ElementAtOrDefault(newIndex) is not { } tab || !tab.Owner.ActiveSelf || !tab.Lock.IsOpen) return;
        // Must come before OnContentsEnable, or it would wipe the callbacks and buttons the new
        // tab has just set.
        ClearShared(newIndex);
        if (Contents is { } left)
        {
            left.OnContentsDisable();
            left.Show(false);
        }
        SelectContentsIndex = newIndex;
        base.SetTab(newIndex);
        tab.Toggle.SetSilently(true);
        if (tab.Open(_room) is not { } opened) return;
        // Reads _stage rather than guardianPreviewScene, which would load the stage merely for
        // changing tabs.
        _stage.Live()?.PlayCameraAnim(GuardianPreviewCameraState.Idle, -1);
        // Set before OnContentsEnable, where tabs already reach for the page.
        opened.guardianScene = this;
        _picture.Show(!opened.CoversStage);
        opened.Show(true);
        opened.OnContentsEnable();
        if (newIndex == AwakenTab) RefreshGuardianAwakenNoti();
    }

    /// <summary>Tells of guardians that can be awakened until the player has seen them.</summary>
    public void RefreshGuardianAwakenNoti()
    {
        var isSeen = SelectContentsIndex == AwakenTab;
        if (isSeen) GuardianAwakenManager.UpdateAwaken();
        _tabs[AwakenTab].Toggle.SetNotify(!isSeen && GuardianAwakenManager.IsAwaken());
    }

    /// <summary>Where guardians cannot be changed, one may only look at them and at those who explore.</summary>
    private void PrepareTabs()
    {
        isReadOnlyMode = !GuardianUtil.IsValidGameMode_ChangeGuardian();
        for (var i = 0; i < _tabs.Length; i++)
        {
            // Copied for the handler below: all closures share i, which equals _tabs.Length once
            // the loop is over.
            var (index, tab) = (i, _tabs[i]);
            // In read-only mode only tabs 0 and 6 can show; otherwise the contents table decides.
            tab.Show(tab.HasContents && (isReadOnlyMode ? i is InfoTab or ExplorationTab : IsOffered(i)));
            tab.Toggle.onPrePointerClick = _ => !isBackLocked && tab.Lock.Check();
            tab.Toggle.OnValueChanged.Set(isOn =>
            {
                if (isOn) SetTab(index);
            });
        }
        _tabs[ExplorationTab].Lock.Show(Exploration);
        RefreshExplorationNoti([]);
        RefreshGuardianAwakenNoti();
    }

    /// <summary>
    /// A tab without a row in the table is offered; only a row marked "Deactivated" hides it.
    /// </summary>
    private static bool IsOffered(int tab) =>
        Array.Find(TBL.ContentsTable.Contents.Array_, row => row.UIMainClassName == nameof(UIGuardianScene) && row.SelectTabIndex == tab) is not { ContentsLockType: "Deactivated" };

    private void RefreshExplorationNoti(object[] args) => _tabs[ExplorationTab].Toggle.SetNotify(Global.GuardianExplorationInfoManager.HasExplorationReward());

    /// <summary>The next tab finds everything that it shares with the last one as new.</summary>
    private void ClearShared(int newTabIndex)
    {
        guardianInvenList.HidePanel();
        (guardianInvenList.onClickCallback, guardianInvenList.CheckAppendCallback, guardianInvenList.CheckDimmedCallback) = (null, null, null);
        guardianInvenList.AllClearSelect();
        guardianInvenList.SetGuardianExplorationInfoID(-1);
        guardianInvenList.SetDirty(false);
        guardianCatalogList.Show(false);
        (guardianMaterialList.onChangeMaterialCallback, guardianMaterialList.checkAddMaterialCallBack) = (null, null);
        guardianMaterialList.AllClearMaterialSlot();
        guardianMaterialList.Show(false);
        toggleGuardianInfoMode.IsOn = false;
        // Shown for tabs above 0 except 6: tab 5 has the switch, tabs 0 and 6 do not.
        _infoMode.SetActive(newTabIndex is > InfoTab and not ExplorationTab);
        btnAutoSelect.OnClick.RemoveAll();
        btnAutoSelect.Show(false);
        // Hidden for every tab; one that wants it shows it again in OnContentsEnable.
        btnEquip.Show(false);
    }
}
