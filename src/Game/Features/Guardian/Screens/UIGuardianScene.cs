using DB;
using DB.game;
using Engine.UI;
using TBL.Guardian;
using TBL.Tutorial;
using UIExtension;

namespace Game;

/// <summary>Everything about the player's guardians, in tabs that share their lists, buttons and stage.</summary>
public sealed partial class UIGuardianScene : UIScene, ILessonScreen
{
    private const int RoomText = 150028;

    // Shared by the tabs, which find them as new.
    [Authored] public UIGuardianInvenList guardianInvenList = null!;
    [Authored] public UIGuardianMaterialList guardianMaterialList = null!;
    [Authored] public UIGuardianCatalogList guardianCatalogList = null!;
    [Authored] public UIGuardianSortingPopup sortingPopup = null!;
    [Authored] public Button btnAutoSelect = null!;
    [Authored] public QXToggle toggleGuardianInfoMode = null!;
    [Authored] public Button btnEquip = null!;

    /// <summary>The switch with its words.</summary>
    [Authored] private SceneObject _infoMode = null!;
    [Authored] private TextGraphic txtGuardianItemCount = null!;
    [Authored] private Button btnGuardianInvenExtention = null!;
    [Authored] private SceneObject objGuardianDescPopup = null!;
    [Authored] private TextGraphic txtGuardianDesc = null!;
    [Authored] private Animator animator = null!;
    [Authored] private UIGuardianShowResult[] _results = [];

    /// <summary>The scene that was played last.</summary>
    private int _played;

    /// <summary>The way back is closed: something is asked for or shown.</summary>
    public bool isBackLocked { get; set; }

    /// <summary>Changes of guardians wait until their scene has been played.</summary>
    public bool skipUpdateInfo { get; set; }

    public bool isReadOnlyMode { get; set; } = true;

    private static UIManager Screens => Global.UIManager;

    public void SetSkipUpdateInfo(bool value) => skipUpdateInfo = value;

    /// <summary>Plays a scene of the page. Those of results end by showing the object that opens the result.</summary>
    public void PlayAnim(int animHashKey)
    {
        if (!animator.HasState(animHashKey)) return;
        _played = animHashKey;
        animator.Play(animHashKey);
        animator.Evaluate(0);
    }

    /// <summary>What opens the result of a request, once the page's scene for it is over.</summary>
    public UIGuardianShowResult ResultOf(GuardianResultType type) => Array.Find(_results, result => result.resultType == type)!;

    /// <param name="textDescId">A text.</param>
    public void ShowGuardianDesc(int textDescId)
    {
        txtGuardianDesc.Text = TextExtension.GetText(textDescId);
        objGuardianDescPopup.SetActive(true);
    }

    public void UpdateGuardianInvenCount() =>
        txtGuardianItemCount.SetText(RoomText, RecordHost.Player.guardianList.Count, RecordHost.Player.guardianInfo.MaxInventoryCount);

    /// <summary>The player's guardians have changed.</summary>
    public void OnUpdateGuardianInfo(object[] args)
    {
        if (skipUpdateInfo) return;
        UpdateGuardianInvenCount();
        guardianInvenList.SetDirty(false);
        RefreshGuardianAwakenNoti();
    }

    /// <summary>Opens the shop where the currency is sold; the way back leads here.</summary>
    public void OnEvent_GoToShop(eCostType costType) => Screens.OpenUIScene<UIShopScene>(false).Live()?.SelectGoods(costType);

    public Rect? GetGuardianSlotRectTrans() => guardianInvenList.GetGuardianSlotRectTrans();

    public Rect? FindLessonTarget(Tutorial step) => step.TutorialEndType == eTutorialConditionType.SelectGuardianSlot ? guardianInvenList.GetGuardianSlotRectTrans(step.TutorialEndID) : null;

    /// <summary>Out of what is open on the page, then out of the page; while something is under way, nowhere.</summary>
    public void OnEvent_BackButton()
    {
        if (isBackLocked) return;
        if (objGuardianDescPopup.ActiveSelf) objGuardianDescPopup.SetActive(false);
        else if (sortingPopup.Owner.ActiveSelf) sortingPopup.Close();
        else if (Contents?.ProcessBackButton() != false) Screens.CloseScene(false, true);
    }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(OnEvent_BackButton);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        btnEquip.Show(false);
        objGuardianDescPopup.SetActive(false);
        btnGuardianInvenExtention.OnClick.Set(OnClick_InventoryExtension);
        PrepareSorting();
        PrepareTabs();
        UpdateGuardianInvenCount();
        SetTab(Global.GuardianExplorationInfoManager.HasExplorationReward() ? ExplorationTab : InfoTab);
        Listen(true);
    }

    protected override void OnCloseComplete()
    {
        GameNotificationManager.RemoveGuardianInfo();
        Listen(false);
        base.OnCloseComplete();
    }

    /// <summary>A change of the world takes the page away without closing it.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (Global.EventTriggerManager is not null) Listen(false);
        CloseStage();
    }

    private void Listen(bool on)
    {
        var events = Global.EventTriggerManager;
        events.Hear(on, QXEventTriggerType.GuardianInfoChange, OnUpdateGuardianInfo);
        events.Hear(on, QXEventTriggerType.GuardianExplorationRewardUpdate, RefreshExplorationNoti);
        events.Hear(on, QXEventTriggerType.UpdateCosts, OnUpdateGoods);
        events.Hear(on, QXEventTriggerType.UpdateInventory, OnUpdateGoods);
    }

    private void OnUpdateGoods(object[] args) => Contents?.OnUpdateGoods();

    private static t_guardian? Find(GuardianUid uid) => uid == default ? null : RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == uid);
}
