namespace Game;

/// <summary>The stick and the buttons with which the player plays.</summary>
public partial class IngameControlWidget : UIHUD
{
    public TouchStickWidget? MovingStick;

    public Action? OnPressAttackAButtonEvent;
    public Action? OnReleaseAttackAButtonEvent;
    public Action? OnPressDodgeButtonEvent;
    public Action? OnReleaseDodgeButtonEvent;

    /// <summary>Takes the slot.</summary>
    public Action<int>? OnPressSkillButtonEvent;
    public Action<int>? OnReleaseSkillButtonEvent;
    public Action? OnClickSwitchSkillSetEvent;

    /// <summary>The buttons are just turning to another set of skills.</summary>
    public bool IsChangingSkillButtons => false;

    public void ReleaseAllButtons() => Unbuilt.Tell();
}
