/*
 * Keys a row by character_uid and pos, leaving id as its plain column.
 */
using DB;
using ZozivuVIR;

namespace Samples;

/// <summary>Has no increase columns.</summary>
[Wire(5)]
public partial class Title : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int pos;
    public int id;
}
