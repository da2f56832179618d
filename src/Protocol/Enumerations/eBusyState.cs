/// <summary>How full a chat channel is; one in <see cref="Deny"/> takes nobody.</summary>
public enum eBusyState : byte
{
    Deny = 0,
    Busy = 1,
    Normal = 2,
}
