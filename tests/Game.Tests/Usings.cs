global using Engine;
global using Extensions;
global using Maths;
