/*
 * Refuses chat lines that come too fast or repeat too often. CheckFlood notes each attempt in
 * queues of times, one for repeats of the same text and one for all sends, then lets the line
 * pass, refuses it alone, or starts a block through SetFlood. The clock does not end a block here:
 * IsFlood stays true until ResetFlood is called.
 */
using UIExtension;

namespace Game;

// Who writes too much at once has to wait.
public sealed partial class ChatManager
{
    private const int Slowly = 1600000024, WaitForSeconds = 1600000006;
    private const int SameTimeFlood = 5, FloodSendTime = 4;
    private const float SameTimeSecond = 10, FloodSendTimeTotalSecond = 5, FloodSendSecond = 1;

    private static readonly TimeSpan s_floodBlockTime = TimeSpan.FromMinutes(3);

    /// <summary>When the last line was written again.</summary>
    private readonly Queue<DateTime> _repeats = new();
    private readonly Queue<DateTime> _sends = new();
    private string _lastText = "";

    /// <summary>The player has to wait until <see cref="FloodEndTime"/>.</summary>
    public bool IsFlood { get; private set; }

    public DateTime FloodEndTime { get; private set; }

    /// <summary>Why the last line was not sent; gets the seconds that are left.</summary>
    public string FloodText { get; set; } = "";

    /// <summary>True when a line must not be sent. Each attempt counts.</summary>
    public bool CheckFlood(string chatMessage)
    {
        var now = NetworkDevice.Now;
        CountRepeat(chatMessage, now);
        while (_sends.TryPeek(out var oldest) && (now - oldest).TotalSeconds > FloodSendTimeTotalSecond) _sends.Dequeue();
        // During a block an attempt goes straight to SetFlood, which starts the three minutes
        // anew. CountRepeat may also have raised IsFlood just now; SetFlood then supplies the end
        // time and the text.
        if (!IsFlood)
        {
            var gap = _sends.Count == 0 ? float.PositiveInfinity : (float)_sends.Min(sent => (now - sent).TotalSeconds);
            // Refused attempts are queued too, so trying again within a second prolongs the wait.
            // The gap has to be measured before this, or it would be zero.
            _sends.Enqueue(now);
            if (CountQuickSends() < FloodSendTime)
            {
                if (gap >= FloodSendSecond) return false;
                FloodText = TextExtension.GetMessageText(Slowly);
                return true;
            }
        }
        SetFlood();
        return true;
    }

    public void SetFlood()
    {
        Forget();
        (IsFlood, FloodEndTime, FloodText) = (true, NetworkDevice.Now + s_floodBlockTime, TextExtension.GetMessageText(WaitForSeconds));
    }

    public void ResetFlood()
    {
        Forget();
        (IsFlood, FloodEndTime, FloodText) = (false, NetworkDevice.Now, "");
    }

    private void CountRepeat(string text, DateTime now)
    {
        if (!string.Equals(text, _lastText, StringComparison.InvariantCulture))
        {
            _lastText = text;
            _repeats.Clear();
            return;
        }
        // The first line of a text only sets _lastText, so five repeats mean six equal lines.
        // Repeats at 1, 2, 3, 4 and 5 seconds span 4, less than 10, and raise the block.
        _repeats.Enqueue(now);
        if (_repeats.Count < SameTimeFlood) return;
        if ((now - _repeats.Dequeue()).TotalSeconds < SameTimeSecond) IsFlood = true;
    }

    /// <summary>
    /// Counts neighbours less than a second apart; the queue must not be empty. Sends at 0, 0.5, 1,
    /// 1.5 and 2 seconds give 4, which is enough for a block.
    /// </summary>
    private int CountQuickSends()
    {
        var (count, before) = (0, _sends.Peek());
        foreach (var sent in _sends)
        {
            if (sent != before && (sent - before).TotalSeconds < FloodSendSecond) count++;
            before = sent;
        }
        return count;
    }

    private void Forget()
    {
        _repeats.Clear();
        _sends.Clear();
        _lastText = "";
    }
}
