/*
 * Keeps one row of running counts per character beside the lists in Friends, so the numbers can be
 * read without counting those lists, together with refresh and deletion dates.
 */
namespace DB.game.friend;

/// <summary>How many friends and requests a character has.</summary>
[Wire(0xBDEABF5A)]
public partial class t_friend_info : Record
{
    [Key] public CharacterUid character_uid;
    [Stamp] public DateTime recommend_friend_refresh_date;
    [Increase] public sbyte recommend_friend_refresh_date_ignore;
    [Stamp] public DateTime friend_list_update_date;
    [Increase] public short friend_count;
    [Stamp] public DateTime friend_delete_date;
    [Increase] public short friend_delete_count;
    [Increase] public short invite_count;
    [Increase] public short accept_count;
}
