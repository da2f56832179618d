namespace MultiGame;

/// <summary>How far the use of a prop has come.</summary>
public enum ePropState
{
    Idle = 0,
    Interact = 1,
    Interacted = 2,
}
