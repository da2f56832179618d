using DB.game.chat;

namespace Service;

/// <summary>Whispers that came while their receiver was not in play.</summary>
[Wire(0x57485350), Owner("receiver_uid")]
public sealed partial class Whispers : RecordSet<Whispers>
{
    public List<t_whisper> list;
}
