using System.Numerics;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>
/// The numbers and words that rise from characters in a fight. Others reach it through <see cref="IngameSetting.TextEffectManager"/>.
/// Everybody sees who resists and evades; damage is shown to whom it concerns.
/// </summary>
public partial class TextEffectManagerWidget : UIHUD
{
    private const int ImmuneText = 100021;
    private const int ResistedText = 100022;
    private const int EvadedText = 100023;

    /// <summary>Nothing is shown of who is farther away from the camera.</summary>
    [Authored] private float maxDistance = 200;

    /// <summary>Seconds between texts that wait for each other.</summary>
    [Authored] private float queingWaitTime = 0.2f;
    [Authored] private List<TextEffectInfo> textEffectInfos = [];
    [Authored] private List<TextEffectPropertyInfo> textEffectPropertyInfo = [];

    private readonly Dictionary<TextEffectType, SceneObject> _templates = [];
    private readonly Queue<TextEffectWidget> queueTextEffect = [];
    private double lastDequeueTime;

    private static Camera? WorldCamera => Camera.Main.Live();

    /// <summary>Fills the pool, so that the first blow costs no more than others.</summary>
    public void Preload()
    {
        foreach (var info in textEffectInfos) Global.RecycleManager.Preload(info.mainTextEffectResource);
    }

    /// <summary>Whether the player has a part in it.</summary>
    public static bool IsShowText(Commander? attacker, Commander? defender) =>
        Global.IsInGame && defender && (attacker.Live()?.IsMyPlayerCommander() == true || defender.IsMyPlayerCommander());

    /// <param name="lifetime">Kept for those who call; each kind lasts as long as its template says.</param>
    /// <param name="useQueue">Waits until those before it have begun.</param>
    public void AddTextEffect(Transform owner, TextEffectType type, string text, Color color, float lifetime, bool useQueue)
    {
        if (Take<TextEffectWidget>(owner, type) is not { } widget) return;
        widget.Init(text, color, owner, lifetime);
        Begin(widget, useQueue);
    }

    public void AddNormalDamageText(Commander? attacker, Commander? defender, bool isCritical, float damage)
    {
        if (!IsShowText(attacker, defender)) return;
        var type = isCritical ? TextEffectType.CriticalDamage
            : defender!.IsMyPlayerCommander() ? TextEffectType.NormalSelfDamage : TextEffectType.NormalDamage;
        AddNumber(defender!, type, damage, Color.White);
    }

    public void AddPropertyDamageText(Commander? attacker, Commander? defender, float fire, float ice, float lightning)
    {
        if (!IsShowText(attacker, defender)) return;
        AddProperty(defender!, ePropertyType.Fire, fire);
        AddProperty(defender!, ePropertyType.Ice, ice);
        AddProperty(defender!, ePropertyType.Lightning, lightning);
    }

    public void AddBuffText(Commander? attacker, Commander? owner, string text, Color color, float lifetime)
    {
        if (!string.IsNullOrEmpty(text) && IsShowText(attacker, owner)) AddTextEffect(owner!.TF, TextEffectType.Buff, text, color, lifetime, false);
    }

    /// <summary>Somebody was not to be held, or thrown.</summary>
    public void AddCrowdControlResistance(Commander? target, bool resistanceImmune)
    {
        if (resistanceImmune) AddWord(target, ImmuneText, Const.UIColor.ImmuneText);
        else AddWord(target, ResistedText, Const.UIColor.ResistanceText);
    }

    public void AddAttackEvasionText(Commander? target) => AddWord(target, EvadedText, Const.UIColor.DodgeText);

    public void AddHealText(Commander? attacker, Commander? defender, float heal)
    {
        if (IsOnScreen(defender)) AddNumber(defender!, TextEffectType.Heal, heal, Color.White);
    }

    /// <summary>The guild's gain, and below it the own one.</summary>
    public void AddGuildMineMineralUpdate(Commander? owner, int increaseGuildMineral, int increatePlayerMineral)
    {
        if (owner == null || Take<TextEffectExWidget>(owner.TF, TextEffectType.GuildMineMineralUpdate) is not { } widget) return;
        widget.Init(NumberTexts.Of(increaseGuildMineral), NumberTexts.Of(increatePlayerMineral), owner.TF, widget.TextColor, widget.TextColorSub);
        Begin(widget, useQueue: false);
    }

    /// <summary>Takes all texts away at once.</summary>
    public void ClearAll()
    {
        queueTextEffect.Clear();
        for (var i = Transform.ChildCount - 1; i >= 0; i--)
            if (Transform.GetChild(i).Owner.GetComponent<TextEffectWidget>() is { } text) text.GiveBack();
    }

    public override void OnUpdate(float deltaTime)
    {
        if (queueTextEffect.Count == 0 || Clock.RealTime <= lastDequeueTime + queingWaitTime) return;
        lastDequeueTime = Clock.RealTime + queingWaitTime;
        if (queueTextEffect.Dequeue() is { } next && next) Start(next);
    }

    /// <summary>Ready before the page's other parts, since the level fills the pool as soon as there is one.</summary>
    protected override void OnCreated()
    {
        Global.GameManager.IngameSetting.TextEffectManager = this;
        foreach (var info in textEffectInfos) _templates[info.type] = info.mainTextEffectResource;
    }

    private void AddNumber(Commander defender, TextEffectType type, float number, Color color) =>
        AddTextEffect(defender.TF, type, NumberTexts.Of((int)number), color, 0, false);

    private void AddProperty(Commander defender, ePropertyType property, float damage)
    {
        if (damage > 0) AddNumber(defender, TextEffectType.PropertyDamage, damage, ColorOf(property));
    }

    private void AddWord(Commander? target, int text, Color color)
    {
        if (IsOnScreen(target)) AddTextEffect(target!.TF, TextEffectType.CrowdControlResistance, TextExtension.GetText(text), color, 0, false);
    }

    private Color ColorOf(ePropertyType property)
    {
        foreach (var info in textEffectPropertyInfo)
            if (info.type == property) return info.color;
        return Color.White;
    }

    private static bool IsOnScreen(Commander? character)
    {
        if (character == null || WorldCamera is not { } camera) return false;
        var seen = camera.WorldToScreen(character.TF.Position);
        return seen.Z >= 0 && seen.X >= 0 && seen.X <= camera.PixelWidth && seen.Y >= 0 && seen.Y <= camera.PixelHeight;
    }

    private T? Take<T>(Transform? owner, TextEffectType type) where T : TextEffectWidget
    {
        if (owner == null || WorldCamera is not { } camera || Vector3.Distance(owner.Position, camera.Transform.Position) > maxDistance) return null;
        return _templates.TryGetValue(type, out var template) ? Global.RecycleManager.GetInstance<T>(template, Transform, activate: false) : null;
    }

    private void Begin(TextEffectWidget widget, bool useQueue)
    {
        if (useQueue) queueTextEffect.Enqueue(widget);
        else Start(widget);
    }

    private static void Start(TextEffectWidget widget)
    {
        widget.Owner.SetActive(true);
        widget.Initialize();
    }
}
