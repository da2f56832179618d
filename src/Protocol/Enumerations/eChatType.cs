/// <summary>Channels of the chat.</summary>
public enum eChatType : byte
{
    /// <summary>
    /// Zero, so a chat type left at its default means All, not nothing.
    /// </summary>
    All = 0,
    Local = 1,
    Public = 2,
    Server = 3,
    Party = 4,
    Guild = 5,
    Whisper = 6,
    System = 7,
    Invite = 8,
    ItemConvert = 9,
    GuardianGradeUp = 10,
}
