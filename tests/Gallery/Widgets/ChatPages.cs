/*
 * Opens the chat window over the town's screen, once for each exhibit, with a tab, a panel or a
 * question on show. All of them go through ChatPages.Open, which starts the world, fills the chat
 * manager with sample talk, picks the tab and only then opens the widget. The exhibits then work
 * on the widget it returns, some through Press, which runs a button's click handlers without a
 * pointer.
 */
using Engine.UI;
using Game;

namespace Gallery.Widgets;

[Exhibit("chat-page", "The chat beside the town, with what players and the game say")]
internal static class ChatPage
{
    public static void Build(Stage stage) => ChatPages.Open(stage, eChatType.All);
}

[Exhibit("chat-whispers", "With whom one has whispered, and a question")]
internal static class ChatWhispers
{
    public static void Build(Stage stage)
    {
        var chat = ChatPages.Open(stage, eChatType.Whisper);
        // This relies on the whispers that Open has added; with an empty list, index 0 would
        // throw.
        chat.OpenDeletePopup(Global.ChatManager.Whispers[0].Partner, chat.Transform.Position);
    }
}

[Exhibit("chat-lines", "Lines to send at a press")]
internal static class ChatLines
{
    public static void Build(Stage stage) => ChatPages.Press(ChatPages.Open(stage, eChatType.Public), "Panel/Content/Entry/BtnMacro");
}

[Exhibit("chat-faces", "Faces to send")]
internal static class ChatFaces
{
    public static void Build(Stage stage) => ChatPages.Press(ChatPages.Open(stage, eChatType.Public), "Panel/Content/Entry/BtnEmoticon");
}

[Exhibit("chat-filter", "Which kinds count as read")]
internal static class ChatFilter
{
    public static void Build(Stage stage) => ChatPages.Press(ChatPages.Open(stage, eChatType.All), "Panel/TitleBar/BtnOption");
}

[Exhibit("chat-person", "What one can do with whoever has said something")]
internal static class ChatPerson
{
    public static void Build(Stage stage)
    {
        var chat = ChatPages.Open(stage, eChatType.All);
        // The number and the name are those of Maud's line among the samples in Open.
        chat.OpenInfomation(new ChatUser { playerUID = 4, playerName = "Maud Tallow", guildName = "Night Watch", playerClass = eCharacterClassType.Nimsa }, chat.Transform.Position);
    }
}

[Exhibit("chat-channels", "The channels to which one can change")]
internal static class ChatChannels
{
    public static void Build(Stage stage)
    {
        // Inactive children are searched too, so the panel is found even while it is hidden. Index
        // 0 throws if the widget has no such panel.
        var channels = ChatPages.Open(stage, eChatType.Public).Owner.GetComponentsInChildren<UIChannelChange>(includeInactive: true)[0];
        // Channels 1 to 8 take the busy states 1, 2, 0 in turn, so these three all appear.
        // Choosing a channel does nothing here.
        channels.Open("Channel", 2, [.. Enumerable.Range(1, 8).Select(static number => new Chat.Channel((ulong)number, (eBusyState)(number % 3)))], static _ => { });
    }
}

internal static class ChatPages
{
    /// <summary>
    /// The kind decides only which tab is chosen; the same sample talk is added for each exhibit.
    /// </summary>
    public static UIChattingWidget Open(Stage stage, eChatType kind)
    {
        WorldPages.Open<UITownHUD>(stage, gameMode: 1);
        var chat = Global.ChatManager;
        // The senders below are numbered 3 to 7, so none of them shares the player's key.
        DB.RecordHost.Player.SetKey(1);
        (eChatType Kind, ulong Uid, string Name, string Text)[] lines =
        [
            (eChatType.Local, 3, "Wren", "Who comes to the salt flats?"),
            (eChatType.Public, 4, "Maud Tallow", "The lamps of the northern wall need oil before the storm, and I have only two hands. <sprite=1590>"),
            (eChatType.Local, 5, "Juniper", "<noparse><b></noparse>This is not bold<noparse></b></noparse> <color=red>nor red</color>"),
            (eChatType.Guild, 6, "Bert", "I sell <item=1010102.7.0_0_0.0_0.0_0>, who wants it?"),
            (eChatType.Server, 7, "Kestrel of the Eastern Pier", "Good evening, everybody! <sprite=1584><sprite=1588>"),
            (eChatType.Party, 3, "Wren", "Ready."),
            (eChatType.Invite, 3, "Wren", "Come to the Belfry with us"),
        ];
        // The lines go in through the chat manager, not straight into the widget, which does not
        // exist yet.
        foreach (var (type, uid, name, text) in lines) chat.OnChannelChat(type, uid, name, eCharacterClassType.Nimsa, 9, text, normalText: true);
        foreach (var partner in (string[])["Tobb", "Isolde"])
        {
            // The length of the name serves as the number, 4 for Tobb and 6 for Isolde, so a
            // further partner needs a name of another length to stay distinct.
            var user = new ChatUser { playerUID = (ulong)partner.Length, playerName = partner, playerClass = eCharacterClassType.Kesso };
            // The manager returns the conversation with this partner, and the message is added to
            // its list directly, so sender, kind and time all have to be filled in by hand.
            chat.AddChatMessageWhisper(user).chatMessages.Add(new ChatMessage { chatType = eChatType.Whisper, character_uid = user.playerUID, character_name = partner, message = "Do you still sell that storm glass?", receiveTime = NetworkDevice.Now });
        }
        chat.AddSelfChatMessage("I come along, if you wait for me at the gate.", eChatType.Local, normalText: true);
        chat.AddSystemLine("The tide turns in <color=gold>ten minutes</color>.");
        // The manager keeps the tab as an index, hence the conversion from the kind. It is set
        // before the widget opens, so the widget can start on it.
        chat.SelectedTab = UIChattingWidget.GetChatTypeToIndex(kind);
        return Global.UIManager.OpenUI<UIChattingWidget>(false)!;
    }

    /// <summary>
    /// The path counts from the widget itself. A path that leads nowhere, or to an object without a
    /// Button, throws here.
    /// </summary>
    public static void Press(UIChattingWidget chat, string button) => chat.Transform.Find(button)!.Owner.GetComponent<Button>()!.OnClick.Invoke();
}
