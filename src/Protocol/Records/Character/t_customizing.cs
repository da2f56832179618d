namespace DB.game;

/// <summary>The looks of a character.</summary>
[Wire(0xC2C361A0)]
public partial class t_customizing : t_game
{
    [Key] public CharacterUid character_uid;

    /// <summary>The sliders of the face.</summary>
    [Length(8)] public int[] head_blend_shape_weight;

    public int hair;
    public int hair_color;
    public int skin_color;
    public float scale_x;
    public float scale_y;
    public DateTime update_date;
}
