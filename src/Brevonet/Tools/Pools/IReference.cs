namespace Brevonet;

public interface IReference
{
    void Clear(); // when the object returns to its pool
}
