/*
 * Switches between the character's stats and titles, and keeps the two parts current while the
 * popup is open. Toggles and code both go through SetTab, which shows one part and hides the
 * other. Change events are heard from the end of opening until closing, and are passed on to the
 * parts as refreshes.
 */
using Engine.UI;

namespace Game;

/// <summary>The own character in numbers, and its titles.</summary>
public sealed partial class UICharacterStatInfoPopup : UIPopup
{
    /// <summary>In the order of the tabs.</summary>
    [Authored] private Toggle[] toggleList = [];
    [Authored] private UICharacterStatInfo characterStatInfo = null!;
    [Authored] private UICharacterTitleInfo characterTitleInfo = null!;

    private CharacterInfoTabType _tab = CharacterInfoTabType.None;

    public enum CharacterInfoTabType
    {
        /// <summary>
        /// Stands for no tab shown yet. The other values are also indices into toggleList, so they
        /// must follow its order, and None is not to be passed to SetTab.
        /// </summary>
        None = -1,
        Status = 0,
        Title = 1,
    }

    public void SetTab(CharacterInfoTabType tab)
    {
        if (tab == _tab) return;
        // Has to run before _tab changes, since it looks there for the tab being left.
        LeaveTitles();
        _tab = tab;
        characterStatInfo.Owner.SetActive(tab == CharacterInfoTabType.Status);
        characterTitleInfo.Owner.SetActive(tab == CharacterInfoTabType.Title);
        // Set silently, because a change event would call SetTab again.
        toggleList[(int)tab].SetSilently(true);
        if (tab == CharacterInfoTabType.Title) characterTitleInfo.Refresh(true);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        foreach (var (index, toggle) in toggleList.Index())
            toggle.OnValueChanged.Set(isOn =>
            {
                if (isOn) SetTab((CharacterInfoTabType)index);
            });
        SetTab(CharacterInfoTabType.Status);
        Listen(true);
    }

    protected override void OnCloseComplete()
    {
        // Takes off the same three handlers that opening put on, so that a closed popup is not
        // refreshed.
        Listen(false);
        LeaveTitles();
        base.OnCloseComplete();
    }

    private void Listen(bool on)
    {
        var bus = Global.EventTriggerManager;
        bus.Hear(on, QXEventTriggerType.TitleChange, OnUpdateTitle);
        bus.Hear(on, QXEventTriggerType.StatChanged, OnUpdateStat);
        bus.Hear(on, QXEventTriggerType.BattlePowerChanged, OnUpdateStat);
    }

    /// <summary>Who has looked at the titles knows the new ones.</summary>
    private void LeaveTitles()
    {
        // Closing counts as leaving too, so the marks stay while the titles are on view and go
        // afterwards.
        if (_tab == CharacterInfoTabType.Title) GameNotificationManager.RemoveTitleInfo();
    }

    private void OnUpdateTitle(object[] args)
    {
        // A change of title can alter the stats as well, so both parts are refreshed. The title
        // list keeps its scroll position.
        characterStatInfo.Refresh();
        characterTitleInfo.Refresh(false);
    }

    private void OnUpdateStat(object[] args) => characterStatInfo.Refresh();
}
