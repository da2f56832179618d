namespace TBL.EventCalendar;

/// <summary>An event that the servers run, in seasons that follow each other.</summary>
[Sheet]
public sealed partial class Event
{
    [Key] public readonly int EventID;
    /// <summary>The kind of page on which it is shown.</summary>
    public readonly int EventTypeID;
    /// <summary>Its row among those of that kind.</summary>
    public readonly int RefEventID;
    /// <summary>Text id of the title.</summary>
    public readonly int Title;
    /// <summary>Its place among the events of its kind, and among the notices.</summary>
    public readonly int Order;
    /// <summary>Unseasonal events run from their beginning on.</summary>
    public readonly eEventOnType OnType;
    /// <summary>When the first season begins.</summary>
    public readonly DateTime Begin;
    /// <summary>How many days a season lasts.</summary>
    public readonly short Days;
    /// <summary>How many days lie between two seasons.</summary>
    public readonly short Rest;
    /// <summary>The picture on the event's page.</summary>
    public readonly string Banner;
    /// <summary>The picture that tells of the event when somebody comes in to play; none for events that are not told of.</summary>
    public readonly string NoticeBanner;
    /// <summary>The page of the service to which the event leads.</summary>
    public readonly string Page;
    /// <summary>Text ids of the lines below the title.</summary>
    [Length(4)] public readonly int[] Description;
}
