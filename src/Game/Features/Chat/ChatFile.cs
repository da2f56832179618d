/*
 * Saves and loads whisper conversations, banned users, macros and tab options as a plain binary
 * sequence. The format has no field names, so each private Write must match its reader in order
 * and type. Lists are preceded by their count, and the file opens with the number of its form.
 * Read answers with an empty container if there is no file or it cannot be read; Write lets its
 * errors reach the caller.
 */
using Reader = System.IO.BinaryReader;
using Writer = System.IO.BinaryWriter;

namespace Game;

/// <summary>
/// The stored form of a <see cref="ChatContainer"/>. A file is replaced only by a whole new one, and one that cannot be read is put aside,
/// so that neither a breakdown nor damage costs more than the last words.
/// </summary>
internal static class ChatFile
{
    /// <summary>
    /// Raise this with any change to the order, type or number of the stored fields. Files with
    /// another number are then put aside instead of being misread.
    /// </summary>
    private const int Form = 1;

    public static ChatContainer Read(string path)
    {
        if (!File.Exists(path)) return new ChatContainer();
        try
        {
            // The reader is closed when the try block is left, so the file is no longer open when
            // the catch block moves it.
            using var reader = new Reader(File.OpenRead(path));
            return Read(reader);
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException or FormatException or ArgumentException)
        {
            Log.Error($"What was said cannot be read from {path}: {error.Message}");
            // Moved away so that the next Write does not replace it. A file that ends too early
            // also lands here, since EndOfStreamException is an IOException.
            PutAside(path);
            return new ChatContainer();
        }
    }

    public static void Write(string path, ChatContainer container)
    {
        // The writer must be closed before the move, hence the block. If writing throws, the move
        // is not reached and the previous file stays as it was.
        using (var writer = new Writer(File.Create(path + ".new"))) Write(writer, container);
        File.Move(path + ".new", path, overwrite: true);
    }

    private static void PutAside(string path)
    {
        try
        {
            File.Move(path, path + ".damaged", overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Only logged: the caller still gets its empty container, and the unreadable file
            // stays in its place.
            Log.Error($"{path} cannot be put aside: {error.Message}");
        }
    }

    private static void Write(Writer writer, ChatContainer container)
    {
        writer.Write(Form);
        writer.Write(container.WhisperChatMessageList.Count);
        foreach (var (partner, conversation) in container.WhisperChatMessageList)
        {
            Write(writer, partner);
            writer.Write(conversation.chatMessages.Count);
            foreach (var message in conversation.chatMessages) Write(writer, message);
        }
        writer.Write(container.BannedUserList.Count);
        foreach (var user in container.BannedUserList) Write(writer, user);
        writer.Write(container.MacroList.Count);
        foreach (var (place, line) in container.MacroList)
        {
            writer.Write(place);
            writer.Write(line);
        }
        // Written without a count, because the array has a fixed length that the reader takes from
        // a new container. Another length therefore means another form.
        foreach (var option in container.allChatToggleOption) writer.Write(option);
    }

    private static ChatContainer Read(Reader reader)
    {
        if (reader.ReadInt32() != Form) throw new InvalidDataException("The file has another form.");
        var container = new ChatContainer();
        for (var partners = reader.ReadInt32(); partners > 0; partners--)
        {
            // The tuple is evaluated from left to right, so the partner is read before the
            // messages that follow.
            var (partner, conversation) = (ReadUser(reader), new ChatMessageList());
            for (var messages = reader.ReadInt32(); messages > 0; messages--) conversation.chatMessages.Add(ReadMessage(reader));
            container.WhisperChatMessageList.Add((partner, conversation));
        }
        for (var users = reader.ReadInt32(); users > 0; users--) container.BannedUserList.Add(ReadUser(reader));
        // The index is evaluated before the value, so the place is read first, as it was written.
        // Should a place occur twice, the later line wins.
        for (var macros = reader.ReadInt32(); macros > 0; macros--) container.MacroList[reader.ReadInt32()] = reader.ReadString();
        for (var kind = 0; kind < container.allChatToggleOption.Length; kind++) container.allChatToggleOption[kind] = reader.ReadBoolean();
        return container;
    }

    private static void Write(Writer writer, ChatUser user)
    {
        writer.Write(user.playerUID);
        writer.Write(user.playerName);
        writer.Write(user.guildName);
        writer.Write((int)user.playerClass);
    }

    private static ChatUser ReadUser(Reader reader) => new()
    {
        playerUID = reader.ReadUInt64(),
        playerName = reader.ReadString(),
        guildName = reader.ReadString(),
        playerClass = (eCharacterClassType)reader.ReadInt32(),
    };

    /// <summary>
    /// The chat type is not stored, as only whispers are kept, and ReadMessage sets it. Of the time
    /// only the ticks are written, so it comes back with an unspecified DateTimeKind.
    /// </summary>
    private static void Write(Writer writer, ChatMessage message)
    {
        writer.Write(message.character_uid);
        writer.Write(message.character_name);
        writer.Write(message.message);
        writer.Write((int)message.class_type);
        writer.Write(message.receiveTime.Ticks);
        writer.Write(message.IsRead);
        writer.Write(message.isTranslate);
    }

    private static ChatMessage ReadMessage(Reader reader) => new()
    {
        chatType = eChatType.Whisper,
        character_uid = reader.ReadUInt64(),
        character_name = reader.ReadString(),
        message = reader.ReadString(),
        class_type = (eCharacterClassType)reader.ReadInt32(),
        receiveTime = new DateTime(reader.ReadInt64()),
        IsRead = reader.ReadBoolean(),
        isTranslate = reader.ReadBoolean(),
    };
}
