/*
 * Checks the small collection helpers one by one: list lookups, stable sorting, loops that can
 * stop, key comparison, a ring buffer and a dictionary that goes through XML. The tests are
 * independent and share only an array that they read.
 */
using System.Xml.Serialization;
using BattleStatistics;

namespace Game.Tests.App;

public class CollectionTests
{
    private static readonly int[] s_numbers = [10, 20, 30, 40];

    [Fact]
    public void Lists_answer_for_places_that_do_not_exist()
    {
        int[]? missing = null;
        // Places outside the list give the default value, here 0, and do not throw.
        Assert.Equal((0, 0), (s_numbers.FindAt(-1), s_numbers.FindAt(4)));
        Assert.Equal((10, 40), (s_numbers.FindAtDefualtFirst(4), s_numbers.FindAtDefualtLast(-1)));
        Assert.Equal((0, 2), (s_numbers.FindIndex(n => n < 40), s_numbers.FindLastIndex(n => n < 40)));
        // Extension methods can be called on null, and these answer as for an empty list.
        Assert.Equal((-1, -1), (missing.FindIndex(_ => true), missing.FindLastIndex(_ => true)));
        Assert.True(missing.IsNullOrEmpty() && missing.SafeCount() == 0 && missing.Random() == 0);
        int[] swapped = [1, 2, 3];
        Assert.False(swapped.Swap(0, 3));
        Assert.True(swapped.Swap(0, 2));
        Assert.Equal([3, 2, 1], swapped);
    }

    [Fact]
    public void Sorting_keeps_the_order_of_equals_and_survives_a_rule_that_contradicts_itself()
    {
        var words = new List<string> { "pear", "fig", "plum", "lime", "kiwi", "nut" };
        words.SortStably((a, b) => a.Length - b.Length);
        // Words of equal length keep their order from above, which List.Sort would not promise.
        Assert.Equal(["fig", "nut", "pear", "plum", "lime", "kiwi"], words);
        var circle = Enumerable.Range(0, 100).ToList();
        // Adding 300 keeps the remainder positive, as a - b is at least -99. The rule contradicts
        // itself: 0 against 3 and 3 against 0 both give -1. So the test asks only that no item is
        // lost or doubled.
        circle.SortStably((a, b) => (a - b + 300) % 3 - 1);
        Assert.Equal(100, circle.Distinct().Count());
    }

    [Fact]
    public void A_loop_stops_when_it_is_told_to()
    {
        var seen = 0;
        s_numbers.ForEach2(n => ++seen == 2 ? CollectionsEx.ForEachControl.Stop : CollectionsEx.ForEachControl.Keep);
        Assert.Equal(2, seen);
    }

    /// <summary>
    /// Equal keys decide nothing and leave the order at 0, so that a further key can be tried;
    /// descending order turns the sign round.
    /// </summary>
    [Theory]
    [InlineData(5, 5, true, false, 0)]
    [InlineData(3, 5, true, true, -1)]
    [InlineData(3, 5, false, true, 1)]
    [InlineData(5, 3, false, true, -1)]
    public void Keys_are_compared_either_way(int a, int b, bool ascending, bool decides, int result)
    {
        Assert.Equal(decides, SortUtil.Compare(a, b, ascending, out var order));
        Assert.Equal(result, order);
    }

    [Fact]
    public void A_ring_keeps_the_newest_and_takes_them_back()
    {
        using var host = new Host(new HostSettings());
        var ring = new CircularBuffer<char>(3, initializeValue: true, '-');
        Assert.False(ring.Pop(false));
        // The fourth push overwrites the oldest item, so "d" takes the place of "a" in the
        // storage.
        foreach (var item in "abcd") ring.Push(item);
        Assert.Equal("bcd", Text());

        Assert.True(ring.Pop(false));
        Assert.Equal("bc", Text());
        Assert.True(ring.Pop(1, true));
        Assert.Equal("b", Text());
        // The flag decides whether a popped place is reset: "d" went with false and is still
        // stored, "c" went with true and became "-".
        Assert.Equal("db-", new string(ring.RawBuffer));
        // Only one item is left, so taking back five is refused.
        Assert.False(ring.Pop(5, true));

        foreach (var item in "xyz") ring.Push(item);
        // A count of 0 empties the whole ring.
        Assert.True(ring.Pop(0, true));
        Assert.Equal((0, "---"), (ring.Count, new string(ring.RawBuffer)));
        ring.Push('e');
        Assert.Equal("e", Text());

        string Text() => string.Concat(Enumerable.Range(0, ring.Count).Select(offset => ring[offset]));
    }

    [Fact]
    public void A_dictionary_comes_back_from_xml()
    {
        var serializer = new XmlSerializer(typeof(SerializableDictionary<int, string>));
        // An empty dictionary and a value with angle brackets, which XML has to escape, are the
        // cases that could break the round trip.
        foreach (var entries in new SerializableDictionary<int, string>[] { [], new() { [3] = "three", [1] = "<one>" } })
        {
            var text = new StringWriter();
            serializer.Serialize(text, entries);
            Assert.Equal(entries, (SerializableDictionary<int, string>)serializer.Deserialize(new StringReader(text.ToString()))!);
        }
    }
}
