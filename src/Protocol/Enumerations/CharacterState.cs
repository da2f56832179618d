/// <summary>The life states of a character.</summary>
public enum CharacterState : short
{
    None = 0,
    Idle = 1,
    ReturnBase = 2,
    WaitingDead = 3,
    Dead = 4,
    WaitingRespawn = 5,
    WaitingDelete = 6,
    Groggy = 7,
}
