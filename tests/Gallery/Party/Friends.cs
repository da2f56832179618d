/*
 * Fills the friends page with made-up friends, one request and one invitation. The order counts:
 * tables first, then the clock, from which the dates are reckoned, then the lists, and the page at
 * the end, when FriendManager holds them.
 */
using DB.game.friend;
using Gallery.Widgets;
using Game;

namespace Gallery.Party;

[Exhibit("friends", "Friends, and who may become one")]
internal static class FriendsPage
{
    private static readonly string[] s_names = ["Ines", "Bollard", "<b>Tern</b>", "Matchbox of the Lower Harbour", "Ebb", "Gutter", "Odile"];

    /// <summary>
    /// The seven names go round these three classes, so the fourth friend is a Varnoth again.
    /// </summary>
    private static readonly eCharacterClassType[] s_classes = [eCharacterClassType.Varnoth, eCharacterClassType.Nimsa, eCharacterClassType.Kesso];

    public static void Build(Stage stage)
    {
        var ui = Client.Start(stage);
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.ConstTable.Loader>();
        NetworkDevice.SetNow(DateTime.UtcNow);
        var friends = DB.game.friend.Friends.Create();
        for (var i = 0; i < s_names.Length; i++)
        {
            // Values spread with the index: friend 3 has level 26, power 10030, is offline and was
            // last seen 9 hours ago. Odd indices belong to guild 1; even ones have guild 0, though
            // the name is filled in for all.
            friends.friend_list.Add(new t_friend
            {
                friend_character_uid = (ulong)i + 1,
                friend_character_name = s_names[i],
                friend_class_type = s_classes[i % s_classes.Length],
                friend_character_level = (short)(5 + 7 * i),
                friend_battle_power = 400 + 3210 * i,
                is_online = i < 3,
                friend_last_online_time = NetworkDevice.Now.AddHours(-i * i),
                friend_guild_uid = (ulong)i % 2,
                friend_guild_name = "The Lamplighters",
            });
        }
        friends.friend_accept_list.Add(new t_friend_accept { accept_character_uid = 20, accept_character_name = "Hask", accept_class_type = eCharacterClassType.Varnoth, accept_character_level = 9, accept_battle_power = 500, accept_date = NetworkDevice.Now.AddHours(-2) });
        // The invitation is 71.9 hours old, just short of three days.
        friends.friend_invite_list.Add(new t_friend_invite { invite_character_uid = 21, invite_character_name = "Merrit", invite_class_type = eCharacterClassType.Nimsa, invite_character_level = 9, invite_battle_power = 500, invite_date = NetworkDevice.Now.AddHours(-71.9) });
        FriendManager.InitFriend(friends);
        ui.OpenUIScene<UIFriendPage>();
    }
}
