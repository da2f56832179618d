namespace DB.game;

/// <summary>A stack of consumables.</summary>
[Wire(0xAF8A335A)]
public partial class t_consume_item : t_item
{
    [Increase] public int count;
    public DateTime expire_date;
}
