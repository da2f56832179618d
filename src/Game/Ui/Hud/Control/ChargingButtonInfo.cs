/*
 * Runs a gauge over a charging button: SetRemainTime fills it and blocks hits, and OnFrame empties
 * it until it hides the gauge and lets hits through again. CheckSkillRemainTime starts it from the
 * skills in skillList. OnCreated has to run before that, as it supplies the canvas group.
 */
using DB;
using Engine.UI;
using TBL.PlayerTable;

namespace Game;

/// <summary>A button for charging that takes no touches while its gauge runs empty.</summary>
[Waiting("For screens; none needs it yet.")]
public partial class ChargingButtonInfo : UIControlButtonInfo
{
    [Authored] private SceneObject activeEffect = null!;
    [Authored] private Image iconImage = null!;
    [Authored] private Image guageImage = null!;

    private CanvasGroup _group = null!;
    /// <summary>
    /// Seconds left, and below it the whole span. Both are 0 while no gauge runs.
    /// </summary>
    private float _remainTime;
    private float _coolTime;

    public List<Skill> skillList { get; } = [];

    /// <summary>Shows the icon of the own class.</summary>
    public void Initialize()
    {
        var own = RecordHost.Player.character?.class_type;
        // A class without a row keeps the icon that the image already has.
        if (Array.Find(Character.Array_, row => row.ClassType == own) is { } row) iconImage.Sprite = Global.UIManager.GetIconSprite(row.ChargeIcon, true);
    }

    public void SetActiveEffect(bool isActive) => activeEffect.SetActive(isActive);

    public void SetRemainTime(float time)
    {
        guageImage.Owner.SetActive(true);
        _remainTime = _coolTime = time;
        _group.BlocksHits = false;
    }

    /// <summary>Follows the first skill that cools down, unless the gauge runs already.</summary>
    public void CheckSkillRemainTime()
    {
        if (_coolTime == 0 && skillList.Find(static skill => skill.RemainCoolTime != 0) is { } skill) SetRemainTime(skill.RemainCoolTime);
    }

    protected override void OnCreated()
    {
        _group = Owner.EnsureComponent<CanvasGroup>();
        guageImage.Owner.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (_remainTime <= 0) return;
        _remainTime -= Clock.Delta;
        // With 2 of 8 seconds left the gauge shows 2 / 8 = 0.25.
        guageImage.FillAmount = _remainTime / _coolTime;
        if (_remainTime > 0) return;
        // Clearing _coolTime, too, is what lets CheckSkillRemainTime start the next gauge.
        _remainTime = _coolTime = 0;
        _group.BlocksHits = true;
        guageImage.Owner.SetActive(false);
    }
}
