namespace LevelDesign;

/// <summary>Plays a conversation at the edge of the screen.</summary>
[Wire(0x81C93281)]
public partial class LDOperateThumbnailConversation : LDOperateBase
{
    public int _thumbnailConversationID;
}
