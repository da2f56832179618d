namespace DB.game;

/// <summary>Where a character last played, to enter the world there again.</summary>
[Wire(0xB51AFE2F)]
public partial class t_recent_play_zone : t_game
{
    [Key] public CharacterUid character_uid;
    public eWorldType zone_type = eWorldType.NONE;
    public int zone_id;
    public int world_map_id;
    public float pos_x;
    public float pos_y;
    public float pos_z;
    public float rad_y;
    public float world_map_pos_x;
    public float world_map_pos_y;
    public float world_map_pos_z;
    public float world_map_rad_y;
    public DateTime update_date;
}
