/*
 * Answers the attack and dodge buttons with nothing but a call to Unbuilt.Tell.
 */
namespace Game;

public partial class PlayerController
{
    public void OnPressAttackAButton() => Unbuilt.Tell();

    public void OnReleaseAttackAButton() => Unbuilt.Tell();

    public void OnPressDodgeButton() => Unbuilt.Tell();

    public void OnReleaseDodgeButton() => Unbuilt.Tell();
}
