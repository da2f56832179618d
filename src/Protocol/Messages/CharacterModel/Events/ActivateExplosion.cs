/*
 * Gives the explosion's trigger as text and hash, beside the event's own.
 */
namespace Shared.CharacterModel;

/// <summary>Something explodes.</summary>
[Wire(0xB498089C)]
public partial class ActivateExplosion : AnimationEvent
{
    public string TriggerName;
    public int TriggerHash;
}
