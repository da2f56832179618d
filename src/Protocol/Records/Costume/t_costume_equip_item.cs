/*
 * Adds a stamped change date to the common item record.
 */
namespace DB.game;

/// <summary>A costume.</summary>
[Wire(0xA0148390)]
public partial class t_costume_equip_item : t_item
{
    [Stamp] public DateTime update_date;
}
