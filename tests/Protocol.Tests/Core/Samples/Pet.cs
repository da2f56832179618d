using DB;
using ZozivuVIR;

namespace Samples;

/// <summary>Has a key that is an enumeration, and arrays that move with the increase.</summary>
[Wire(4)]
public partial class Pet : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public Mood mood;
    public string name;
    [Increase, Length(2)] public byte[] levels;
    [Stamp, Length(2)] public DateTime[] fed;
}
