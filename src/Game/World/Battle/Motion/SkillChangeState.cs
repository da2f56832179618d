namespace Game;

/// <summary>The motion in which a character takes another posture.</summary>
public sealed partial class SkillChangeState : SlidingMotionState;
