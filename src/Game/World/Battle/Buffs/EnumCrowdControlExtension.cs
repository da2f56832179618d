namespace Game;

public static class EnumCrowdControlExtension
{
    /// <summary>The buff that brings a state about; none for those that come without one.</summary>
    public static eActiveBuffType ConvertCrowdControlToActiveBuff(this eCrowdControlType type) => type switch
    {
        eCrowdControlType.Freezing => eActiveBuffType.Freezing,
        eCrowdControlType.Stun => eActiveBuffType.Stun,
        eCrowdControlType.Taunt => eActiveBuffType.Taunt,
        eCrowdControlType.Chaos => eActiveBuffType.Chaos,
        eCrowdControlType.Silent => eActiveBuffType.Silent,
        _ => eActiveBuffType.None,
    };
}
