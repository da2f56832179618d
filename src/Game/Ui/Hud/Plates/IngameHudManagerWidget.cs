/*
 * Owns the plates over characters and drives them each frame. CreateIngameHud takes a plate from
 * the recycling stack or copies the template, and DestroyHpGauge releases it back; both keep the
 * dictionary and the drawing list in step. Calls for one character look up its plate through
 * GetWidget and do nothing if there is none. OnLateFrame places the plates, sorts and spreads
 * them, and lets them give way to what lies over them.
 */
namespace Game;

/// <summary>
/// Keeps a plate above every character's head, those of nearer characters on top. Plates are used again. They follow once the camera
/// has moved, or they would lag behind the heads.
/// </summary>
[StepOrder(200)]
public sealed partial class IngameHudManagerWidget : UIHUD
{
    private const float SortingInterval = 0.2f;

    /// <summary>The plate that all others are copies of.</summary>
    [Authored] private IngameHudWidget inGameHudWidgetObject = null!;

    private readonly Dictionary<Commander, IngameHudWidget> _inGameHudWidgets = [];

    /// <summary>The plates in use, the farthest first.</summary>
    private readonly List<IngameHudWidget> widgetList = new(20);
    private readonly Stack<IngameHudWidget> recycleWidgetList = [];
    private double sortingLastUpdateTime;

    /// <summary>
    /// Looks only at the reference, so an owner whose engine object is gone can still be found; a
    /// plate that is itself gone comes back as null.
    /// </summary>
    public IngameHudWidget? GetWidget(Commander? owner) => ReferenceEquals(owner, null) ? null : _inGameHudWidgets.GetValueOrDefault(owner).Live();

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        Global.ChatManager.OnChannelChatEvent += OnChannelChatLocal;
        Global.EventTriggerManager.AddListener(OnUpdateBuffIcon, QXEventTriggerType.UpdateBuffIcon);
        NameGates();
        // Who came before the page did has none yet.
        if (Level.Instance.Live()?.CommanderMgr.Live() is not { } characters) return;
        foreach (var character in characters.GetCommanders()) Welcome(character);
        // If the list already held the player, CreateIngameHud leaves the existing plate alone.
        if (characters.m_spPlayer.Live() is { } player) Welcome(player);
    }

    /// <summary>A story has begun or ended around the player.</summary>
    public override void UpdateHUD() => NameGates();

    public override void FinalizeHUD()
    {
        base.FinalizeHUD();
        Global.ChatManager.OnChannelChatEvent -= OnChannelChatLocal;
        Global.EventTriggerManager.DetachListener(OnUpdateBuffIcon, QXEventTriggerType.UpdateBuffIcon);
    }

    /// <summary>Makes a character's plate, unless it has one.</summary>
    public void CreateIngameHud(Commander? owner)
    {
        if (owner == null || inGameHudWidgetObject == null || _inGameHudWidgets.ContainsKey(owner)) return;
        if (!recycleWidgetList.TryPop(out var plate)) plate = inGameHudWidgetObject.Copy(Transform);
        plate.Init(owner);
        _inGameHudWidgets.Add(owner, plate);
        widgetList.Add(plate);
    }

    /// <summary>Takes the whole plate away.</summary>
    public void DestroyHpGauge(Commander? owner)
    {
        if (ReferenceEquals(owner, null) || !_inGameHudWidgets.Remove(owner, out var plate)) return;
        widgetList.Remove(plate);
        // A plate already destroyed is dropped and not recycled, or a later character would get a
        // dead one.
        if (plate == null) return;
        plate.Release();
        recycleWidgetList.Push(plate);
    }

    public void ShowHUD(Commander? owner, bool show) => GetWidget(owner)?.ShowHUD(show);

    public void ShowDisplayName(Commander? owner, bool show) => GetWidget(owner)?.ShowDisplayNameObj(show);

    /// <param name="state">A <see cref="QuestState"/>.</param>
    /// <param name="img">The sign's sprite.</param>
    public void ShowQuest(Commander? owner, int state, string img) => GetWidget(owner)?.SetQuestIcon(state, img);

    public void ShowBubble(Commander? owner, string chat, float bubbleTime) => GetWidget(owner)?.ShowBubble(chat, bubbleTime);

    public void HideBubble(Commander? owner) => GetWidget(owner)?.HideBubble();

    public void ShowHpGauge(Commander? owner, bool show) => GetWidget(owner)?.ShowHpGaugeObj(show);

    public void ShowRecoveryGauge(Commander? owner, bool show) => GetWidget(owner)?.ShowRecoveryGauge(show);

    /// <summary>Side, names, title and guild may have changed.</summary>
    public void UpdateInfo(Commander? owner) => GetWidget(owner)?.UpdateInfo();

    public void OnUpdateBuffIcon(object[] args)
    {
        if (args is [Commander owner, ..]) GetWidget(owner)?.UpdateCCViewer();
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // The list must not change during this loop, so a plate's update may not create or remove
        // plates.
        foreach (var plate in widgetList) plate.OnUpdate(deltaTime);
    }

    protected override void OnStarted() { }

    protected override void OnLateFrame()
    {
        if (Camera.Main.Live() is not { } camera || OwnPlayer.Current is null || Transform is not Engine.UI.Rect page) return;
        var screen = new PlateScreen(camera, page);
        foreach (var plate in widgetList)
            if (plate.ActiveAndEnabled) plate.UpdateForTargetCharacter(screen);
        SortingHudWidget();
        PlateCrowd.Spread(widgetList);
        // Found once a frame, before the gates and plates below are tested against them.
        FindCovers();
        PlaceGates(screen);
        foreach (var plate in widgetList)
        {
            if (!plate.ActiveAndEnabled) continue;
            // Info and speech are tested apart, so a covered bubble can vanish while the rest
            // stays.
            if (plate.IsInfoShown && IsCovered(plate.InfoArea)) plate.GiveWay();
            if (plate.IsSpeaking && IsCovered(plate.SpeechArea)) plate.Hush();
            plate.Settle(screen);
        }
    }

    private void Welcome(Commander character)
    {
        CreateIngameHud(character);
        ShowHUD(character, character.IsRender);
    }

    private void SortingHudWidget()
    {
        // Unscaled time keeps the sorting going while the game is slowed or paused. Sorted at
        // 10.0, the list is sorted again in the first late frame from 10.2 on.
        if (Clock.UnscaledTime < sortingLastUpdateTime) return;
        sortingLastUpdateTime = Clock.UnscaledTime + SortingInterval;
        widgetList.Sort(FarthestFirst);
        // Each becomes the last sibling in turn, so the nearest, handled last, is drawn on top.
        foreach (var plate in widgetList)
            if (plate.ActiveAndEnabled) plate.Transform.SetAsLastSibling();
    }

    /// <summary>
    /// Larger depth comes first: depths 10 and 30 are put as 30, 10. Equal depths fall back on the
    /// id, because List.Sort is not stable and plates could otherwise swap places from one sorting
    /// to the next.
    /// </summary>
    private static int FarthestFirst(IngameHudWidget a, IngameHudWidget b) =>
        a.widgetWorldPosZ == b.widgetWorldPosZ ? a.NetworkSceneId.CompareTo(b.NetworkSceneId) : b.widgetWorldPosZ.CompareTo(a.widgetWorldPosZ);
}
