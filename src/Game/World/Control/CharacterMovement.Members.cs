using System.Numerics;

namespace Game;

/// <summary>How a character walks, runs and turns, by itself or as it is told.</summary>
public partial class CharacterMovement : CharacterModule
{
    /// <summary>Every request to walk counts as one to stop.</summary>
    public bool LockMovement;

    /// <summary>The character walks along a way that was worked out for it.</summary>
    public bool isAutoMove;

    public enum eMoveType
    {
        None = 0,
        Run = 1,
    }

    /// <summary>The character never moves.</summary>
    public bool IsFixture { get; set; }

    /// <summary>What the last frame brought: the way, the speed along each axis and the place.</summary>
    public Vector3 MoveDelta { get; set; }
    public Vector3 MoveSpeed { get; set; }
    public Vector3 PrevPosition { get; set; }

    public float Speed { get; set; }

    /// <summary>The speed that a skill or another action imposes; below 0.1 it does not count.</summary>
    public float ActionMoveSpeed { get; set; }

    public eMoveType IsMoving { get; set; }

    /// <summary>The character faces <see cref="AttackDirection"/> as long as this is set.</summary>
    public bool IsNeedAttackDirecting { get; set; }
    public Vector3 AttackDirection { get; set; }
    public float DefaultAttackDirectingAngleSpeed => 10000;
    public float AttackDirectingAngleSpeed { get; set; }
    public int AttackDirectingMotionStateRefCount { get; set; }

    /// <summary>The gate to which the way leads.</summary>
    public dijkstras.Node? WarpNode { get; set; }

    /// <summary>False hides the effect of sprinting.</summary>
    public bool ShowSprintEffect { get; set; } = true;

    public bool IsDownMotionState => false;

    /// <summary>Walks one frame long; a direction of about zero stops.</summary>
    public void Move(Vector3 direction) => Unbuilt.Tell();

    public void StopMoving() => Move(Vector3.Zero);

    /// <summary>Takes the speeds of the class, the world or the transformation.</summary>
    public void ResetSpeed() => Unbuilt.Tell();

    /// <summary>Whether the own player bumps into enemies.</summary>
    public void UpdateMoveLayer(bool IsEnemyCollision) => Unbuilt.Tell();

    public void RequestDodge() => Unbuilt.Tell();

    /// <summary>What the server said to the request.</summary>
    public void ResponseDodge(bool isSuccess) => Unbuilt.Tell();

    /// <summary>Walks to a place, or to the gate that leads to its zone, and stops so far from it.</summary>
    public void SetStartNodePos(int targetZoneID, Vector3 destPos, float keepDist) => Unbuilt.Tell();

    /// <summary>Where the character stands and what is left of its way; empty when it walks none.</summary>
    public List<Vector3> GetAutoMoveNodePositions(bool inCurrentScene) => [];

    /// <summary>Turns softly towards a direction on the ground.</summary>
    public void SetRotation(Vector3 horizonalDirection) => Unbuilt.Tell();

    /// <summary>Called when the body's animation has moved it.</summary>
    public void OnAnimatorMove() => Unbuilt.Tell();
}
