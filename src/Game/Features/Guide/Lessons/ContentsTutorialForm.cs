using System.Text.Json.Serialization;

namespace Game;

[JsonSerializable(typeof(ContentsTutorialInfo))]
internal sealed partial class ContentsTutorialForm : JsonSerializerContext;
