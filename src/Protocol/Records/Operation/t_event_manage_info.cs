namespace DB.account;

/// <summary>An event that the servers run.</summary>
[Wire(0x7071842D)]
public partial class t_event_manage_info
{
    [Key] public EventId event_id;
    public int event_type_id;

    /// <summary>The id by which rewards and characters' progress name the event.</summary>
    public int ref_event_id;

    public int event_title;
    public int event_link_order;
    public eEventOnType is_event_on;
    public DateTime event_start_time;
    public DateTime event_end_time;
    public string insert_image_path;
    public string insert_popupimage_path;
    public string insert_popup_link_url;

    /// <summary>Text ids; 0 hides the line.</summary>
    [Length(4)] public int[] description_text;
}
