namespace Service;

/// <summary>How far somebody without a player has come since players know him.</summary>
[Wire(0x4C45564C)]
internal sealed partial class ReachedLevel : Record
{
    [Key] public CharacterUid character_uid;
    public short level;
    public DateTime since;
}
