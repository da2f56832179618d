namespace Generators.Wire;

/// <summary>How one value crosses the wire.</summary>
internal enum WireForm
{
    None,

    /// <summary>As it lies in memory.</summary>
    Block,

    /// <summary>One byte, 0 or not.</summary>
    Flag,

    /// <summary>The ticks of a date.</summary>
    Date,
    Text,

    /// <summary>The fields of a structure that has to be written field by field.</summary>
    Fields,

    /// <summary>Presence, class id and fields.</summary>
    Object,

    /// <summary>The address of a remote object.</summary>
    Proxy,
}
