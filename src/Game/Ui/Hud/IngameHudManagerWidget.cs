/*
 * Maps each character to one plate and passes calls on to it; calls for a character without a
 * plate do nothing. CreateIngameHud takes a released plate or copies the template, and
 * DestroyHpGauge puts the plate back for reuse. OnUpdate runs the bubbles' time, and OnLateUpdate
 * places the plates on the screen.
 */
namespace Game;

/// <summary>Keeps a plate above every character's head: name, gauges, quest sign and speech bubble. Plates are used again.</summary>
public partial class IngameHudManagerWidget : UIHUD
{
    /// <summary>The plate that all others are copies of.</summary>
    [Authored] private IngameHudWidget? inGameHudWidgetObject;

    private readonly Dictionary<Commander, IngameHudWidget> _inGameHudWidgets = [];
    private readonly Stack<IngameHudWidget> _recycleWidgetList = [];

    public IngameHudWidget? GetWidget(Commander? owner) => owner != null ? _inGameHudWidgets.GetValueOrDefault(owner) : null;

    public void CreateIngameHud(Commander? owner)
    {
        // A second call for the same character keeps the plate it has.
        if (owner == null || inGameHudWidgetObject == null || _inGameHudWidgets.ContainsKey(owner)) return;
        if (!_recycleWidgetList.TryPop(out var plate)) plate = inGameHudWidgetObject.Copy(Transform);
        // Init wipes what a reused plate showed before and leaves it hidden, so ShowHUD has to
        // follow before the plate is seen.
        plate.Init(owner);
        _inGameHudWidgets.Add(owner, plate);
    }

    /// <summary>Takes the whole plate away.</summary>
    public void DestroyHpGauge(Commander? owner)
    {
        if (owner == null || !_inGameHudWidgets.Remove(owner, out var plate)) return;
        plate.Release();
        _recycleWidgetList.Push(plate);
    }

    public void ShowHUD(Commander? owner, bool show) => GetWidget(owner).Live()?.ShowHUD(show);

    public void UpdateInfo(Commander? owner) => GetWidget(owner).Live()?.UpdateInfo();

    public void ShowBubble(Commander? owner, string chat, float bubbleTime) => GetWidget(owner).Live()?.ShowBubble(chat, bubbleTime);

    public void HideBubble(Commander? owner) => GetWidget(owner).Live()?.HideBubble();

    public override void OnUpdate(float deltaTime)
    {
        // Hidden plates are updated too, so their bubbles run out in the meantime.
        foreach (var plate in _inGameHudWidgets.Values) plate.OnUpdate(deltaTime);
    }

    public override void OnLateUpdate(float deltaTime)
    {
        if (Camera.Main.Live() is not { } camera) return;
        foreach (var plate in _inGameHudWidgets.Values)
            if (plate.ActiveAndEnabled) plate.Follow(camera);
    }
}
