/*
 * Holds a public game-start flag; its two methods only call Unbuilt.Tell.
 */
namespace Game;

/// <summary>Tells of new buffs.</summary>
public partial class UIBuffIconWidget : UIHUD
{
    public bool IsGameStart { get; set; }

    public void SetNewBuff(BuffInfo buff) => Unbuilt.Tell();

    public void InitializeBuffWidget() => Unbuilt.Tell();
}
