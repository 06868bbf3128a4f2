/*
 * Names the stages of a provider; the values run from 0 to 5 in this order, so inserting one
 * shifts those after it.
 */
namespace Brevonet;

public abstract class ProviderBase
{
    public enum EStatus { None, CheckBundle, Loading, Checking, Success, Fail }
}
