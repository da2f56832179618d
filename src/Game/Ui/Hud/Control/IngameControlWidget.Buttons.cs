using Engine.UI;

namespace Game;

// From the pointer on a button to the event that whoever steers the character hears.
public partial class IngameControlWidget
{
    private const int StickSlot = 0;
    private const int AttackSlot = 1;
    private const int TransformAttackSlot = 2;
    private const int DodgeSlot = 3;
    private const int FirstSkillSlot = 4;
    private const int LastSkillSlot = 8;
    private const int PotionSlot = 11;

    /// <summary>The button of each slot, as the template has it.</summary>
    [Authored] private List<EventTriggerButtonInfo> EventTriggerButtonInfoList = [];

    private const int None = -1;

    /// <summary>The finger lies on the button, whatever has let go of it.</summary>
    private bool _isAttackGrasped;

    /// <summary>The skill button on which the finger lies.</summary>
    private int _graspedSkill = None;

    public Action? OnPressedMovingStickTouchStickEvent;
    public Action? OnReleasedMovingStickTouchStickEvent;
    public Action? OnPressAttackAButtonEvent;
    public Action? OnReleaseAttackAButtonEvent;
    public Action? OnPressDodgeButtonEvent;
    public Action? OnReleaseDodgeButtonEvent;

    /// <summary>Takes the slot.</summary>
    public Action<int>? OnPressSkillButtonEvent;
    public Action<int>? OnReleaseSkillButtonEvent;
    public Action? OnClickSwitchSkillSetEvent;

    /// <summary>Connects the buttons; once.</summary>
    public void InitializeSkillButtons()
    {
        if (switchSkillSet) switchSkillSet.OnValueChanged.Add(OnSwitchSkillSet);
        for (var slot = 0; slot < EventTriggerButtonInfoList.Count; slot++) Connect(slot, EventTriggerButtonInfoList[slot]);
    }

    /// <summary>Lets go of everything, for moments in which no button may stay held.</summary>
    public void ReleaseAllButtons()
    {
        MovingStick.OnReleasedTouchStick();
        ImplReleaseAttackAButton();
        ImplReleaseDodgeButton();
        for (var i = 0; i < skillButtonInfos.Length; i++)
        {
            ImplReleaseSkillButton(i);
            if (skillButtonInfos[i]) skillButtonInfos[i].IsPressingButton = false;
        }
    }

    /// <summary>What the player never let go of works on: the stick, or the button that strikes.</summary>
    public void TakeUpButton()
    {
        if (!ActiveAndEnabled || !Input.Held(MouseButton.Left) || !Global.UIManager.IsWorldUncovered) return;
        if (_isAttackGrasped) ImplPressAttackAButton();
        else MovingStick.TakeUp();
    }

    public void ImplPressAttackAButton() => OnPressAttackAButtonEvent?.Invoke();

    public void ImplReleaseAttackAButton() => OnReleaseAttackAButtonEvent?.Invoke();

    public void ImplPressDodgeButton() => OnPressDodgeButtonEvent?.Invoke();

    public void ImplReleaseDodgeButton() => OnReleaseDodgeButtonEvent?.Invoke();

    public void ImplPressSkillButton(int index) => OnPressSkillButtonEvent?.Invoke(index);

    public void ImplReleaseSkillButton(int index) => OnReleaseSkillButtonEvent?.Invoke(index);

    private void Connect(int slot, EventTriggerButtonInfo info)
    {
        switch (slot)
        {
            case StickSlot:
                info._EventTrigger.Live()?.Add(PointerKind.Down, _ => OnPressedMovingStickTouchStick());
                info._EventTrigger.Live()?.Add(PointerKind.Up, _ => OnReleasedMovingStickTouchStick());
                break;
            case AttackSlot:
                info._buttonEvent.Live()?.Init(OnPressNormalAttackButton);
                break;
            case TransformAttackSlot:
                info._buttonEvent.Live()?.Init(OnPressTransformAttackButton);
                break;
            case DodgeSlot:
                info._buttonEvent.Live()?.Init(OnPressDodgeButton);
                break;
            case >= FirstSkillSlot and <= LastSkillSlot:
                info._buttonEvent.Live()?.Init(kind => OnEventSkillButton(slot - FirstSkillSlot, kind));
                break;
            case PotionSlot:
                info._EventTrigger.Live()?.Add(PointerKind.Click, _ => potionButtonInfo.Live()?.OnUsePotion());
                break;
        }
    }

    private void OnPressedMovingStickTouchStick()
    {
        if (OnPressedMovingStickTouchStickEvent is null) return;
        ColorStick(StickTouchColor);
        OnPressedMovingStickTouchStickEvent();
    }

    private void OnReleasedMovingStickTouchStick()
    {
        if (OnReleasedMovingStickTouchStickEvent is null) return;
        ColorStick(StickNoTouchColor);
        OnReleasedMovingStickTouchStickEvent();
    }

    private void ColorStick(Color color)
    {
        imgStickBase.Color = color;
        imgStick.Color = color;
    }

    private void OnPressNormalAttackButton(PointerKind kind)
    {
        if (!isChangingAttackIcon) OnPressTransformAttackButton(kind);
    }

    private void OnPressTransformAttackButton(PointerKind kind)
    {
        _isAttackGrasped = kind == PointerKind.Down;
        if (_isAttackGrasped) ImplPressAttackAButton();
        else ImplReleaseAttackAButton();
    }

    /// <summary>A button that turned, or gave way to that of the great form, has not heard that the finger left it.</summary>
    private void LetGoOfButtons()
    {
        if (Input.Held(MouseButton.Left)) return;
        if (_isAttackGrasped) OnPressTransformAttackButton(PointerKind.Up);
        if (_graspedSkill != None) OnEventSkillButton(_graspedSkill, PointerKind.Up);
    }

    /// <summary>A character dodges when the button is let go: the release comes first, then the press.</summary>
    private void OnPressDodgeButton(PointerKind kind)
    {
        if (OnReleaseDodgeButtonEvent is null) return;
        if (kind == PointerKind.Up) ImplReleaseDodgeButton();
        else if (kind == PointerKind.Click) ImplPressDodgeButton();
    }

    private void OnEventSkillButton(int index, PointerKind kind)
    {
        if (kind == PointerKind.Click) return;
        _graspedSkill = kind == PointerKind.Down ? index : None;
        if (kind == PointerKind.Down) ImplPressSkillButton(index);
        else ImplReleaseSkillButton(index);
    }

    private void OnSwitchSkillSet(bool isOn)
    {
        Global.GameManager.IngameSetting.SkillSetIndex = (byte)(isOn ? 1 : 0);
        OnClickSwitchSkillSetEvent?.Invoke();
    }
}
