namespace Game;

/// <summary>How often the player may write in a kind of channel.</summary>
public sealed class ChatGrade
{
    /// <summary>A date that no clock reaches.</summary>
    public static readonly DateTime Never = DateTime.MaxValue.Date;

    public eChatType ChatType { get; init; }

    public int ChatTotalUseCount { get; set; }

    /// <summary>Seconds between two lines.</summary>
    public float ChatUseCoolTime { get; set; }

    public DateTime ChatLastSendTime { get; set; }

    /// <summary>When the count begins anew.</summary>
    public DateTime ChatResetData { get; set; } = Never;

    public int ChatUsedCount { get; set; }

    public DateTime GetChatUseableTime() => ChatLastSendTime.AddSeconds((int)ChatUseCoolTime);
}
