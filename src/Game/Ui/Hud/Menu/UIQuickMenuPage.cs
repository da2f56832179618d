/*
 * Builds the menu's buttons and keeps their dots up to date. InitializeWidget runs Link for the
 * buttons, which hides those whose screen is not drawn, ties the rest to their doors and collects
 * these in _doors. A press asks the door's lock first, then closes the menu and opens the screen.
 * CheckIndicate has the doors in _doors renew their dots; it runs at the start, when a new second
 * begins and on the events heard while the menu is open.
 */
using Engine.UI;
using TBL.ContentsTable;
using UIExtension;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>
/// All features at a glance. What has no screen yet is left out; what is locked says why, and what has just opened stands out once.
/// </summary>
public partial class UIQuickMenuPage : UIWidget
{
    private const int NotHere = 4400050, OpenQuestion = 9000080;

    [Authored] private Button? _btnForge;
    [Authored] private Button? _btnSkill;
    [Authored] private Button? _btnAchieve;
    [Authored] private Button? _btnPet;
    [Authored] private Button? _btnGuild;
    [Authored] private Button? _btnFriends;
    [Authored] private Button? _btnShop;
    [Authored] private Button? _btnBossDictionary;
    [Authored] private Button? _btnItemDictionary;
    [Authored] private Button? _btnCostumeGacha;
    [Authored] private Button? _btnSetting;
    [Authored] private Button? _btnRaid;
    [Authored] private Button? _btnTrade;
    [Authored] private Button? _btnAFK;
    [Authored] private Button? _btnNotice;
    [Authored] private Button? _btnMail;
    [Authored] private Button? _btnRanking;
    [Authored] private Button? _btnAttendance;
    [Authored] private Button? _btnMission;
    [Authored] private Button? _btnVIP;
    [Authored] private Button? _btnPVPMode;
    [Authored] private Button? _btnChallengeMod;
    [Authored] private Button? _btnDungeon;
    [Authored] private Button? _btnItemConvert;
    [Authored] private Button? _btnWorldMap;

    /// <summary>Each a row of buttons with its name, left out while none of them is there.</summary>
    [Authored] private SceneObject[] _groups = [];

    private readonly List<QuickMenuDoor> _doors = [];
    /// <summary>
    /// The whole second of the last update, which limits the timed look to one a second.
    /// </summary>
    private long _lookedInSecond;

    /// <summary>Follows once the menu has closed.</summary>
    public Action? OnCloseCallback { get; set; }

    private static UIManager Screens => Global.UIManager;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Link(_btnForge, "UIForgePage", static () => OpenTab("UIForgePage"));
        Link(_btnSkill, "UISkillPage", static () =>
        {
            // Looked up at the press; without an own character the menu closes and nothing opens.
            if (OwnPlayer.Current) Open("UISkillPage");
        });
        Link(_btnAchieve, "UIAchievePage");
        Link(_btnPet, "UIGuardianScene");
        Link(_btnGuild, "UIGuildPage", static () =>
        {
            Open("UIGuildPage");
            GuildManager.RemoveRedDot(GuildManager.GuildRedDotType._JOIN);
        });
        Link(_btnFriends, "UIFriendPage");
        Link(_btnShop, "UIShopScene");
        Link(_btnBossDictionary, "UIDictionaryBossScene");
        Link(_btnItemDictionary, "UIDictionaryItemScene");
        Link(_btnCostumeGacha, "UICostumeGachaScene");
        Link(_btnSetting, "UIEnvironmentScene");
        Link(_btnRaid, "UIRaidMatchModeScene", static () => OpenWhere(Ingame.TblGameMode?.UsableRaidMenu, static () => OpenTab("UIRaidMatchModeScene")));
        Link(_btnTrade, "UITradeScene");
        Link(_btnNotice, "UINoticePopup", static () => Screens.OpenUI("UINoticePopup", false));
        Link(_btnMail, "UIMailPage");
        Link(_btnRanking, "UITotalRankingPage");
        Link(_btnAttendance, "UIAttendancePopup", static () => Screens.OpenUI("UIAttendancePopup", true));
        Link(_btnMission, "UIMissionPage");
        Link(_btnVIP, "UIVIPScene");
        foreach (var (button, screen) in new[]
                 {
                     (_btnPVPMode, "UIPvpModeScene"), (_btnChallengeMod, "UIChallengeModePage"), (_btnDungeon, "UIDungeonLobbyScene"),
                     (_btnItemConvert, "UIItemConvertScene"),
                 })
            Link(button, screen, () => AskToGo(screen));
        Link(_btnWorldMap, "UIWorldMapScene", static () => OpenWhere(Ingame.TblGameMode?.WorldMapButtonUse, static () => Open("UIWorldMapScene")));
        // Has no door, so neither a lock nor a dot applies; a press closes the menu and turns
        // power saving on.
        if (_btnAFK) _btnAFK.OnClick.Set(() => CloseAnd(static () => Screens.TogglePowerSavingMode(true)));
        // Must come after the links above, since they decide which buttons are hidden.
        foreach (var group in _groups) group.SetActive(group.GetComponentInChildren<Button>());
        CheckIndicate();
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // Some gifts wait from a certain time on, of which no event tells.
        if ((long)Clock.UnscaledTime is var second && second != _lookedInSecond) CheckIndicate();
        // Cut to whole seconds, 12.1 and 12.9 count as the same second, and 13.0 brings the next
        // look.
        _lookedInSecond = second;
    }

    public void OnClickQuickMenu() => OnClose(false);

    /// <summary>A press beside the menu closes it, unless a lesson points at it.</summary>
    public void OnRectOutsideTouchDownEvent()
    {
        if (!Global.TutorialManager.IsPlaying()) OnClickQuickMenu();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Listen(true);
    }

    protected override void OnCloseComplete()
    {
        Listen(false);
        base.OnCloseComplete();
        OnCloseCallback?.Invoke();
        // Cleared after the call, so a callback serves one closing and has to be set again for the
        // next.
        OnCloseCallback = null;
    }

    /// <summary>
    /// Both directions go through the same list, so what is added on opening is also taken off on
    /// closing.
    /// </summary>
    private void Listen(bool on)
    {
        foreach (var kind in (ReadOnlySpan<QXEventTriggerType>)[AchievementChange, GuardianNotificationUpdate, GuardianExplorationRewardUpdate])
            Global.EventTriggerManager.Hear(on, kind, OnNews);
    }

    private void OnNews(object[] args) => CheckIndicate();

    private void CheckIndicate()
    {
        foreach (var door in _doors) door.ShowNotice();
    }

    private void Link(Button? button, string screen, Action? open = null)
    {
        if (button == null) return;
        button.Show(Screens.IsDrawn(screen));
        // A button whose object is inactive, or that has no door, stops here and gets neither a
        // dot nor a press handler from Link.
        if (!button.Owner.Active || button.GetComponent<QuickMenuDoor>() is not { } door) return;
        door.Show(screen);
        _doors.Add(door);
        button.OnClick.Set(() =>
        {
            // A failed check leaves the menu open; the door has by then told the player why.
            if (door.Check()) CloseAnd(open ?? (() => Open(screen)));
        });
    }

    private void CloseAnd(Action open)
    {
        // Closing is asked for first, so the menu is already on its way out when the new screen or
        // popup opens.
        OnClickQuickMenu();
        open();
    }

    private static UIWidget? Open(string screen) => Screens.OpenUIScene(screen, true, null);

    private static void OpenTab(string screen)
    {
        if (Open(screen) is UIScene scene) scene.SetTab(0);
    }

    /// <summary>Some screens stay shut in some kinds of worlds.</summary>
    private static void OpenWhere(bool? isUsable, Action open)
    {
        // True opens and false shows the message, while null, as when there is no game mode row,
        // does nothing.
        if (isUsable == true) open();
        else if (isUsable == false) Screens.OpenMsgPopup(NotHere);
    }

    /// <summary>What may lead to another place asks first.</summary>
    private static void AskToGo(string screen)
    {
        // The popup gets the link as a callback, so going there waits for the answer. Without a
        // Contents row for the screen no popup opens, as there is neither a title to ask with nor
        // an ID to go to.
        if (Array.Find(Contents.Array_, row => row.UIMainClassName == screen) is { } contents)
            Screens.OpenMsgPopup(OpenQuestion, null, () => Main.Instance.ContentsLink(contents.ID, -1), TextExtension.GetText(contents.TitleName));
    }
}
