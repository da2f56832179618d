using Generators.Common;

namespace Generators.Wire;

/// <summary>A declaration that travels. <see cref="Place"/> names it if its class id turns out to be taken.</summary>
internal sealed record WireDeclaration(Declaration File, WireClass? Class, Problem Place);
