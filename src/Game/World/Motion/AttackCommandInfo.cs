namespace Game;

/// <summary>What is pressed for an attack, and the movement that follows.</summary>
[Authored]
public sealed partial class AttackCommandInfo
{
    public string desc = "", descCommand = "", motionName = "", command = "";
    public float minBlendingTime, maxBlendingTime;
    public short linkAnimIndex;
    public int attackID;
}
