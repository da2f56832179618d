/*
 * Replaces the text of a chat line with its translation from a web service. TranslateChatMessage
 * starts Translate, which waits for its turn, lets AskForTranslation post the text and read the
 * JSON answer, and then changes the line and tells the caller and the listeners. A failed request
 * or an unreadable answer comes back as null and leaves the line as it was.
 */
using System.Text.Json;

namespace Game;

// Lines of others can be translated by a service on the web, one after the other.
public sealed partial class ChatManager
{
    private const string TranslatePath = "/language/translate/v2?key=";

    /// <summary>
    /// One permit, so a single request runs at a time and the others wait in Translate.
    /// </summary>
    private readonly SemaphoreSlim _translating = new(1);

    /// <summary>A line shows another text than before.</summary>
    public event Action<ChatMessage>? OnChatMessageTranslated;

    /// <summary>Whether a line of somebody else can be translated.</summary>
    public bool CanTranslate(ChatMessage chat) =>
        Setting is { useTranslate: true, TranslateAuthKey.Length: > 0, TranslateAddress.Length: > 0 } && chat is { isTranslate: false, IsMarkup: false }
        && chat.chatType is eChatType.Local or eChatType.Public or eChatType.Server or eChatType.Party or eChatType.Guild or eChatType.Whisper && !chat.IsChannelNotice;

    /// <param name="onComplete">Hears whether the line shows its translation now.</param>
    public void TranslateChatMessage(ChatMessage? chatMessage, Action<bool> onComplete)
    {
        // For null or an already translated line nothing starts, and onComplete is not called
        // either.
        if (chatMessage is { isTranslate: false }) Translate(chatMessage, onComplete).LeaveRunning();
    }

    private async Task Translate(ChatMessage chat, Action<bool> onComplete)
    {
        await _translating.WaitAsync();
        string? translation;
        try
        {
            translation = await AskForTranslation(chat.message);
        }
        finally
        {
            // Given back before the callbacks run, and also when the request throws, so neither
            // can hold up the next line.
            _translating.Release();
        }
        // The translation is foreign text like any other and gets the same cleaning as received
        // whispers. It overwrites the message; the first wording is not kept.
        if (translation != null) (chat.message, chat.isTranslate) = (ChatText.Clean(translation), true);
        onComplete(translation != null);
        if (translation != null) OnChatMessageTranslated?.Invoke(chat);
    }

    private async Task<string?> AskForTranslation(string text)
    {
        var form = new WebForm();
        form.Add("Content-Type", "application/json; charset=utf-8");
        form.Add("target", LocaleOf(Global.DataManager.Language));
        form.Add("format", "text");
        form.Add("q", text);
        using var request = WebRequest.Post(Setting.TranslateAddress + TranslatePath + Setting.TranslateAuthKey, form);
        await request.Send(TimeSpan.FromSeconds(Setting.TranslateTimeoutSec));
        if (request.Outcome != WebOutcome.Success) return null;
        try
        {
            using var answer = JsonDocument.Parse(request.Bytes);
            // Expects {"data":{"translations":[{"translatedText":"..."}]}}. A missing property, a
            // wrong kind of value or an empty list throws one of the exceptions caught below.
            return answer.RootElement.GetProperty("data").GetProperty("translations")[0].GetProperty("translatedText").GetString();
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or InvalidOperationException or IndexOutOfRangeException)
        {
            return null;
        }
    }

    /// <summary>
    /// A language without a case of its own is translated into English.
    /// </summary>
    private static string LocaleOf(DeviceLanguage language) => language switch
    {
        DeviceLanguage.Korean => "ko",
        DeviceLanguage.ChineseSimplified => "zh-CN",
        DeviceLanguage.ChineseTraditional => "zh-TW",
        _ => "en",
    };
}
