using Engine.UI;
using TBL.PlayerSkillLevel;
using UIExtension;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

/// <summary>A place in the order of the automatic fight.</summary>
public sealed partial class UISkillEquipSlot : UIComponent
{
    private const int VipText = 928000018;

    [Authored] private Button _button = null!;
    [Authored] private Image _icon = null!;
    [Authored] private SceneObject _locked = null!;
    [Authored] private TextGraphic _label = null!;
    [Authored] private SceneObject _remove = null!;

    /// <summary>The chosen skill may be put here.</summary>
    [Authored] private SceneObject _offered = null!;

    public int SkillID => Row?.PlayerSkillID ?? 0;

    /// <summary>0 for an empty place.</summary>
    public int SkillTriggerID { get; private set; }

    public SkillRow? Row { get; private set; }

    /// <summary>False for places that a later VIP level gives.</summary>
    public bool Interactable { get; private set; }

    public bool IsOffered { get; private set; }

    public bool IsEmpty => SkillTriggerID == 0;

    public Rect IconRect => _icon.Rect;

    /// <param name="vipLevel">The one that gives the place; none for who has it.</param>
    public void SetData(int index, int triggerID, int? vipLevel, Action<UISkillEquipSlot> onTap)
    {
        Interactable = vipLevel is null;
        _button.Interactable = Interactable;
        _button.OnClick.Set(() => onTap(this));
        _locked.Show(!Interactable);
        _label.Text = vipLevel is { } needed ? TextExtension.GetText(VipText, needed) : $"{index + 1}";
        ChangeSkill(triggerID);
        Offer(false);
    }

    public void ChangeSkill(int triggerID)
    {
        var level = triggerID == 0 ? null : Array.Find(Info.Array_, row => row.TriggerSkillID == triggerID);
        Row = level is null ? null : SkillRow.Map_.GetValueOrDefault(level.PlayerSkillID);
        SkillTriggerID = Row is null ? 0 : triggerID;
        _icon.ShowSprite(Row is null ? null : ISkillSource.Active.LookOf(Row.PlayerSkillID)?.Sprite);
        _remove.Show(Row is not null);
    }

    public void Offer(bool isOffered)
    {
        IsOffered = isOffered && Interactable;
        _offered.Show(IsOffered);
    }
}
