/*
 * Lets an array be compared and hashed by its elements in their order, where a plain array would
 * compare by reference.
 */
using System.Collections;

namespace Generators.Common;

/// <summary>An array that equals another with the same elements, so that unchanged declarations generate nothing anew.</summary>
internal readonly struct EquatableArray<T>(T[] items) : IEquatable<EquatableArray<T>>, IReadOnlyList<T> where T : IEquatable<T>
{
    /// <summary>
    /// Null in a default value of the struct, which then counts as empty: Count is 0, and it equals
    /// an array without elements.
    /// </summary>
    private readonly T[]? _items = items;

    public int Count => _items?.Length ?? 0;
    public T this[int index] => _items![index];

    public bool Equals(EquatableArray<T> other) => this.SequenceEqual(other);
    public override bool Equals(object? other) => other is EquatableArray<T> array && Equals(array);
    public override int GetHashCode() => this.Aggregate(17, (hash, item) => hash * 31 + item.GetHashCode());

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)(_items ?? [])).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
