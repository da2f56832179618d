using System.Text.Json.Serialization;

namespace Game;

/// <summary>How links are written into a line.</summary>
[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(ChatHyperlink))]
[JsonSerializable(typeof(ChatHyperlinkDungeonInvite))]
internal sealed partial class ChatLinkForm : JsonSerializerContext;
