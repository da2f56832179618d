namespace Game;

/// <summary>The character is thrown back, up or down.</summary>
public partial class QXCharActionKnockback : QXComponent
{
    public void AirUpState(bool isOn) => Unbuilt.Tell();

    public void AirDownState(bool isOn) => Unbuilt.Tell();

    public void KnockDownState(bool isOn) => Unbuilt.Tell();

    public void KnockBackState(bool isOn) => Unbuilt.Tell();

    public void StandUpState(bool isOn) => Unbuilt.Tell();
}
