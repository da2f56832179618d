namespace Game;

/// <summary>What a buff of somebody else makes of a character, as long as one of the kind holds.</summary>
public abstract partial class CrowdControlAction : QXComponent
{
    /// <summary>The kind of buff that brings it about.</summary>
    protected abstract eActiveBuffType Cause { get; }

    /// <summary>As strong as its buff.</summary>
    public override int PriorityID => CharacterBattle.GetActiveBuffPriority(Cause);

    protected bool IsDriven => Stat is { HasAuthority: true };

    /// <summary>This client makes the character walk and strike; the dead do neither.</summary>
    protected bool MayDrive => IsDriven && !Battle!.IsDeathState;

    /// <summary>Ends it once no buff of the kind is left.</summary>
    protected void ExitWithCause()
    {
        if (Stat?.crowdControlStateRef.IsState(Cause) != true) ExitProcess();
    }
}
