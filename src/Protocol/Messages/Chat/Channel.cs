namespace Chat;

/// <summary>A chat channel to choose.</summary>
[Wire]
public partial struct Channel
{
    public ChannelUid ChannelUid;
    public eBusyState State;
}
