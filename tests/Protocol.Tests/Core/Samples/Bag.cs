/*
 * Gives the set tests one record and three lists, owned through character_uid.
 */
using DB.game;
using ZozivuVIR;

namespace Samples;

[Wire(6), Owner("character_uid")]
public partial class Bag : RecordSet<Bag>
{
    public t_exp exp;
    [Length(16)] public List<Gear> gear;
    public List<Pet> pets;
    public List<Title> titles;
}
