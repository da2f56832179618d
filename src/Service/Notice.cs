/*
 * Pairs each message to players in English and Korean, and lets In choose between them by
 * language.
 */
namespace Service;

/// <summary>What the service says in words, in the languages of its players.</summary>
internal sealed record Notice(string English, string Korean)
{
    public static readonly Notice
        DiskIsFull = new("The disk is full, so nothing can be saved. Please make room.", "디스크가 가득 차서 저장할 수 없습니다. 공간을 비워 주세요."),
        NothingIsKept = new("The game data cannot be written, so nothing can be saved.", "게임 데이터를 쓸 수 없어 저장할 수 없습니다."),
        FromBackup = new("This character's data was damaged. It is now as in the last backup.", "캐릭터 데이터가 손상되어 마지막 백업으로 복구했습니다."),
        TakesNoLetters = new("This player takes no letters.", "이 플레이어는 편지를 받지 않습니다."),
        MailboxIsFull = new("The mailbox of this player is full.", "상대방의 우편함이 가득 찼습니다.");

    /// <summary>
    /// Only the beginning is compared, in any case, so "ko-KR" and "Korean" both give Korean, and a
    /// language without a translation falls back to English.
    /// </summary>
    public string In(string language) => language.StartsWith("ko", StringComparison.OrdinalIgnoreCase) ? Korean : English;
}
