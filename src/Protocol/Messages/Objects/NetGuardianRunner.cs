/*
 * Adds a lane, a condition and two win ratios to the state that a NetCharacter carries.
 */
namespace MultiGame;

/// <summary>A guardian in a race.</summary>
[Wire(0x0F028DE7)]
public partial class NetGuardianRunner : NetCharacter
{
    public int LaneNumber;
    public eGuardianRunConditionType Condition;
    public float WinRatio;
    public float TodayWinRatio;
}
